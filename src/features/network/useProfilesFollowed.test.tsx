import { act, renderHook } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { useProfilesFollowed } from './useProfilesFollowed';

const bo = { ...ana, id: 8, slug: 'bo', followed: true };

test('what a member chose holds for every copy of a profile, also when the service fails', async () => {
  const apiClient = new PretendApi().on('POST /v2/follow-profiles', {});
  const store = createStore(getEmptyStoreState());
  const { result } = renderHook(() => useProfilesFollowed([bo, { ...bo, followed: undefined }]), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
  expect(result.current.followedSet).toEqual({ 7: true, 8: true });

  await act(() => result.current.unfollow(8)); // nothing answers
  expect(result.current.followedSet).toEqual({ 7: true, 8: false });

  await act(() => result.current.follow([7, 8]));
  await act(() => result.current.follow(7)); // nobody follows themselves
  expect(result.current.followedSet[8]).toBe(true);
  expect(apiClient.received('POST /v2/follow-profiles')).toEqual([{ profileIds: [8] }]);
});
