import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/domain/profile/profile';
import { createWorkCollection } from '@/domain/works/workCollectionStore';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createNetworkError } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { ContentBlockModal } from './ContentBlockModal';

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye' };
const vela: Profile = { ...ana, id: 21, slug: 'vela', fullName: 'Vela' };
const rep: LoggedInSession = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] },
};

function setUp(profile: Profile, apiClient: PretendApi, session = createSession()) {
  const actions = { onRefresh: vi.fn(), onClose: vi.fn() };
  const content = { type: 'profile', profile, onRefresh: actions.onRefresh } as const;
  const store = createStore({
    ...getEmptyStoreState(),
    profilesBySlug: { [profile.slug]: profile },
    workCollectionsById: { feed: createWorkCollection('feed') },
  });
  renderInApp(<ContentBlockModal content={content} onClose={actions.onClose} />, {
    apiClient,
    session,
    store,
  });
  return {
    ...actions,
    getBlockStatus: () => store.getState().profilesBySlug?.[profile.slug]?.blockStatus ?? null,
    isFeedOutdated: () => Boolean(store.getState().workCollectionsById?.feed?.invalidatedAt),
  };
}

test.each([
  { blockStatus: null, button: 'Block Profile', request: 'POST /v2/profiles/ana/blocked-profiles/ben' },
  {
    blockStatus: 'blockedByOther' as const,
    button: 'Block Profile',
    request: 'POST /v2/profiles/ana/blocked-profiles/ben',
  },
  {
    blockStatus: 'blockedByViewer' as const,
    button: 'Unblock Profile',
    request: 'DELETE /v2/profiles/ana/blocked-profiles/ben',
  },
])('$blockStatus: "$button" sends $request', async ({ blockStatus, button, request }) => {
  const api = new PretendApi().on(request, {});
  const { onRefresh, onClose, ...shown } = setUp({ ...ben, blockStatus }, api);
  fireEvent.click(await screen.findByText(button));
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  expect(api.requests.map(({ name }) => name)).toEqual([request]);
  expect(onRefresh).toHaveBeenCalledOnce();
  expect(shown.getBlockStatus()).toBe(blockStatus === 'blockedByViewer' ? null : 'blockedByViewer');
  expect(shown.isFeedOutdated()).toBe(true);
});

test.each([
  { failure: 'a refusal', error: new Error('refused'), refreshes: 0 },
  { failure: 'a lost answer', error: createNetworkError(), refreshes: 1 }, // they may be blocked
])('a member hears of $failure', async ({ error, refreshes }) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const api = new PretendApi().on('POST /v2/profiles/ana/blocked-profiles/ben', error);
  const { onRefresh, onClose } = setUp(ben, api);
  fireEvent.click(await screen.findByText('Block Profile'));
  await screen.findByText('Contact Support');
  expect(onClose).toHaveBeenCalledOnce();
  expect(onRefresh).toHaveBeenCalledTimes(refreshes);
});

test('who speaks for a magazine chooses in whose name to block', async () => {
  const blocked = new Set<number>();
  const api = new PretendApi()
    .on('GET /v2/profiles/ana/blocked-profiles/ben', () => ({
      blockedProfileStatusMap: [{ 7: blocked.has(7), 21: blocked.has(21) }],
    }))
    .on('POST /v2/profiles/vela/blocked-profiles/ben', () => {
      blocked.add(21);
      return {};
    });
  const { onRefresh, onClose, ...shown } = setUp(ben, api, rep);
  fireEvent.click(await screen.findByLabelText('Block Vela'));
  await screen.findByLabelText('Unblock Vela');
  expect(screen.getByLabelText('Block Ana Prado')).toBeTruthy();
  expect([shown.getBlockStatus(), shown.isFeedOutdated()]).toEqual([null, false]);

  fireEvent.click(screen.getByText('Done'));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(onRefresh).toHaveBeenCalledOnce();
});
