import { act, renderHook } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/features/profile/profile';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { useToggleProfileMuted } from './useToggleProfileMuted';

const SETTINGS = 'POST /v2/admin/profiles/ana/settings';

function setUp(profile: Profile, apiClient: PretendApi) {
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ana: profile } });
  const { result } = renderHook(() => useToggleProfileMuted(), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
  const isMuted = () => store.getState().profilesBySlug?.ana?.detail?.muted;
  return { toggle: () => act(() => result.current(ana)), isMuted };
}

test('each press turns the mute over, whatever becomes of the request', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const api = new PretendApi().on(SETTINGS, new Error('No network'));
  const { toggle, isMuted } = setUp({ ...ana, detail: {} }, api);
  await toggle();
  expect(isMuted()).toBe(true);
  await toggle();
  expect(isMuted()).toBe(false);
  expect(api.received(SETTINGS)).toEqual([{ muted: true }, { muted: false }]);
});

test('a profile that is known from a card alone stays as it is', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const api = new PretendApi();
  const { toggle, isMuted } = setUp(ana, api);
  await toggle();
  expect(isMuted()).toBeUndefined();
  expect(api.requests).toEqual([]);
});
