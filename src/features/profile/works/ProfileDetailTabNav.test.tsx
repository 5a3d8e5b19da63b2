import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { ProfileDetailTabNav } from './ProfileDetailTabNav';

const ben = { ...ana, id: 8, slug: 'ben' };
const org = { ...ben, profileType: 'organization' as const };
const visitor: Session = {};

function setUp(
  props: Partial<Parameters<typeof ProfileDetailTabNav>[0]>,
  apiClient = new PretendApi(),
  store = createStore(getEmptyStoreState()),
) {
  const actions = { onSelectTab: vi.fn(), onSelectCategory: vi.fn() };
  renderInApp(
    <ProfileDetailTabNav
      profile={ben}
      selectedCategorySlug={null}
      selectedTab="hot"
      session={createSession()}
      {...actions}
      {...props}
    />,
    { apiClient, store },
  );
  return actions;
}

test.each([
  { name: 'a visitor at a member', session: visitor, profile: ben, tabs: 'Hot New Top Loved' },
  { name: 'a member at home', profile: ana, tabs: 'Hot New Top Loved Private' },
  { name: 'a member at an organisation', profile: org, tabs: 'Hot New Top' },
  { name: 'a member at an unclaimed one', profile: { ...ben, securityLevel: 0 }, tabs: 'Hot New Top' },
])('$name chooses among $tabs', async ({ tabs, ...props }) => {
  const { onSelectTab } = setUp(props);
  const pills = (await screen.findAllByRole('button')).map((pill) => pill.textContent);
  expect(pills.join(' ').trim()).toBe(tabs);
  fireEvent.click(screen.getByText('Top'));
  expect(onSelectTab).toHaveBeenCalledWith('popular');
});

test('a genre can be cleared, and changed for another of the profile’s', async () => {
  const genres = ['fashion', 'beauty', 'global', 'my-own-tag'].map((slug) => ({ contentCategory: { slug } }));
  const api = new PretendApi().on('GET /v2/profiles/ben/works/content-categories/recent', {
    contentCategoryContentCountsDetail: genres,
  });
  const { onSelectCategory } = setUp({ selectedCategorySlug: 'fashion' }, api);
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect(onSelectCategory).toHaveBeenCalledWith(null);

  await waitFor(() => expect(api.requests).toHaveLength(1));
  fireEvent.click(screen.getByRole('button', { name: 'Fashion' }));
  fireEvent.click(await screen.findByText('Beauty'));
  expect(onSelectCategory).toHaveBeenLastCalledWith('beauty');
  expect(screen.queryByText('My Own Tag')).toBeNull();
});

test('a team, which gets all photos of its magazine, reads nothing of hidden ones', async () => {
  const managedReps = [{ id: 1, title: 'Editor', managedProfile: org }];
  const session = { ...createSession(), detail: { managedReps } };
  const store = createStore(getEmptyStoreState());
  const page = { collectionId: 'profile/ben/hot', newWorks: [createWork({ hasSensitiveContent: true })] };
  store.setState((prevState) =>
    addWorksToCollectionStoreState({ ...page, prevState, position: 0, complete: true }),
  );
  setUp({ profile: org, session }, undefined, store);
  expect(await screen.findByText('Private')).toBeTruthy();
  expect(screen.queryByText(/photos are being hidden/)).toBeNull();
});

test('a list that is missing photos says so, until nobody but connections may see any', async () => {
  const store = createStore({
    ...getEmptyStoreState(),
    profilesFollowedSet: { [ben.id]: true },
  });
  const page = { collectionId: 'profile/ben/hot', newWorks: [], position: 0, excludedSensitiveWorks: 2 };
  store.setState((prevState) => addWorksToCollectionStoreState({ ...page, prevState, complete: true }));
  const profile = { ...ben, privacyLevel: 'connections_only' as const, followedBack: true, detail: {} };
  setUp({ profile }, undefined, store);
  expect(await screen.findByText(/photos are being hidden/)).toBeTruthy();
  act(() => store.setState({ profilesFollowedSet: { [ben.id]: false } }));
  expect(screen.queryByText(/photos are being hidden/)).toBeNull();
});
