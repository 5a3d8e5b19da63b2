import { act, renderHook } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/domain/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { useProfilesFollowed } from './useProfilesFollowed';

vi.mock('@/ui/dialogs/alertDialogs');

const bo = { ...ana, id: 8, slug: 'bo', followed: true };

const FOLLOW = 'POST /v2/follow-profiles';
const UNFOLLOW = 'POST /v2/unfollow-profiles';

const renderFollows = (apiClient: PretendApi, store: ReturnType<typeof createStore>, profiles: Profile[]) =>
  renderHook(() => useProfilesFollowed(profiles), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });

test('what a member chose holds for every copy of a profile, also without an answer, but not against a refusal', async () => {
  const noAnswer = new ApiError(undefined, undefined, { url: '' });
  const apiClient = new PretendApi().on(FOLLOW, {}).on(UNFOLLOW, noAnswer);
  const store = createStore(getEmptyStoreState());
  const { result } = renderFollows(apiClient, store, [bo, { ...bo, followed: undefined }]);
  expect(result.current.followedSet).toEqual({ 7: true, 8: true });

  await act(() => result.current.unfollow(8));
  expect(result.current.followedSet).toEqual({ 7: true, 8: false });

  await act(() => result.current.follow([7, 8]));
  await act(() => result.current.follow(7)); // nobody follows themselves
  expect(result.current.followedSet[8]).toBe(true);
  expect(apiClient.received(FOLLOW)).toEqual([{ profileIds: [8] }]);

  vi.spyOn(console, 'error').mockImplementation(() => {});
  apiClient.on(UNFOLLOW, new Error('No')).on(FOLLOW, new Error('No'));
  await act(() => result.current.unfollow(8));
  expect(result.current.followedSet[8]).toBe(true);
  await act(() => result.current.follow(9));
  expect(store.getState().profilesFollowedSet).toEqual({ 8: true });
  expect(showAlertDialog).toHaveBeenCalledTimes(2);
});

test('who is refused by somebody that has just blocked them learns it, and sees it wherever that profile is', async () => {
  const refusal = new ApiError(undefined, { status: 'unauthorized', payload: [] }, { url: '' });
  const stranger = { ...bo, followed: false };
  const apiClient = new PretendApi()
    .on(FOLLOW, refusal)
    .on('GET /v2/profiles/bo', { profile: [{ ...stranger, blockStatus: 'blockedByOther' }] });
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { bo: stranger } });
  const { result } = renderFollows(apiClient, store, [stranger]);
  await act(() => result.current.follow(8));
  expect(store.getState().profilesBySlug?.bo?.blockStatus).toBe('blockedByOther');
  expect(vi.mocked(showAlertDialog)).toHaveBeenLastCalledWith({ title: 'You are blocked' });
  expect(result.current.followedSet[8]).toBe(false);
});
