import { screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { SettingsListScreen } from './SettingsListScreen';

test.each([
  { who: 'an editor', managedReps: [{ managedProfile: vela }], finds: 'Team' },
  { who: 'somebody whom the team has let go', managedReps: [], finds: 'No access' },
])('in a magazine’s settings $who finds "$finds"', async ({ managedReps, finds }) => {
  const profile = { ...vela, detail: {} };
  renderInApp(<SettingsListScreen />, {
    session: { ...createSession(), detail: { managedReps: managedReps as never } },
    store: createStore({ ...getEmptyStoreState(), profilesBySlug: { [vela.slug]: profile } }),
    route: { name: 'settings-list', params: { slug: vela.slug } },
    router: {},
  });
  expect(await screen.findByText(finds)).toBeTruthy();
  expect(screen.queryAllByText('Notifications')).toHaveLength(managedReps.length);
});
