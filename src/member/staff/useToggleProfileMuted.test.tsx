import { act, fireEvent, screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { useToggleProfileMuted } from './useToggleProfileMuted';

const SETTINGS = 'POST /v2/admin/profiles/ana/settings';

function MuteButton() {
  const toggle = useToggleProfileMuted();
  return <button onClick={() => void toggle(ana)}>Mute</button>;
}

function setUp(profile: Profile, apiClient: PretendApi) {
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ana: profile } });
  renderInApp(<MuteButton />, { apiClient, store });
  const isMuted = () => store.getState().profilesBySlug?.ana?.detail?.muted;
  return { toggle: () => act(async () => void fireEvent.click(screen.getByText('Mute'))), isMuted };
}

test('each press turns the mute over; what the service refuses is taken back and told', async () => {
  const api = new PretendApi().on(SETTINGS, {});
  const { toggle, isMuted } = setUp({ ...ana, detail: {} }, api);
  await toggle();
  expect(isMuted()).toBe(true);
  await toggle();
  expect(isMuted()).toBe(false);
  expect(api.received(SETTINGS)).toEqual([{ muted: true }, { muted: false }]);

  api.on(SETTINGS, new Error('Not yours to mute'));
  await toggle();
  expect(isMuted()).toBe(false);
  expect(await screen.findByText('Not yours to mute')).toBeTruthy();
});

test('a profile that is known from a card alone stays as it is', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const api = new PretendApi();
  const { toggle, isMuted } = setUp(ana, api);
  await toggle();
  expect(isMuted()).toBeUndefined();
  expect(api.requests).toEqual([]);
});
