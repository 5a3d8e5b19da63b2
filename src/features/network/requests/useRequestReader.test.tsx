import { renderHook } from '@testing-library/react';

import { change } from '@/core/requests/changes';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useRequestReader } from './useRequestReader';

test('who asks again after a decline waits for an answer; one that is not sent yet still holds', async () => {
  const store = createStore({ ...getEmptyStoreState(), profilesDeclinedSet: { bo: true, cleo: true } });
  const { result } = renderHook(useRequestReader, {
    wrapper: ({ children }) => (
      <AppProviders apiClient={new PretendApi()} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
  const requests = ['bo', 'cleo'].map((slug) => ({ profile: { ...ana, slug } }));
  const sending = change('decline/bo', async () => {});
  await result.current(async () => requests); // asked for before the decline arrived
  expect(store.getState().profilesDeclinedSet).toEqual({ bo: true, cleo: true });

  await sending;
  await new Promise((resolve) => setTimeout(resolve, 50));
  await result.current(async () => requests);
  expect(store.getState().profilesDeclinedSet).toEqual({ bo: false, cleo: true });
});
