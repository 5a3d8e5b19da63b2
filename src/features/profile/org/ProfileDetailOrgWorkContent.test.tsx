import { fireEvent, screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Work } from '@/domain/works/work';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';

import { createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { ProfileDetailOrgWorkContent } from './ProfileDetailOrgWorkContent';

type Props = Parameters<typeof ProfileDetailOrgWorkContent>[0];

const counts = { verified: 2, unverified: 0, rejected: 0 };
const noCounts = { ...counts, verified: 0 };
const staff = createSession({ securityLevel: 35 });

const createFetcher = (works: Work[] | null) =>
  ({ works, error: null, loading: !works, stale: false }) as unknown as Props['workCollectionFetcherResult'];

function show(
  props: Partial<Props>,
  apiClient = new PretendApi(),
  store = createStore(getEmptyStoreState()),
) {
  const session = props.session ?? createSession();
  const onSelectTab = vi.fn();
  apiClient.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [] });
  const draw = (changes: Partial<Props> = {}) => (
    <WindowScrollView>
      <ProfileDetailOrgWorkContent
        collectionId="profile/moss/hot"
        containerHeight={800}
        containerWidth={390}
        groupId={null}
        isOwner={false}
        onRefresh={() => Promise.resolve()}
        onSelectCategory={() => {}}
        onSelectTab={onSelectTab}
        orgData={null}
        profile={moss}
        profileDetail={{}}
        profileSummary={null}
        refreshKey={null}
        rosterCounts={counts}
        selectedCategorySlug={null}
        selectedTab="hot"
        session={session}
        showSidebar={false}
        workCollectionFetcherResult={createFetcher([])}
        workDetailRouteName="profile-work-detail"
        {...props}
        {...changes}
      />
    </WindowScrollView>
  );
  const { rerender } = renderInApp(draw(), { apiClient, session, store });
  return { onSelectTab, change: (changes: Partial<Props>) => rerender(draw(changes)) };
}

test.each<{ name: string; props: Partial<Props>; tabs: string[]; selected: string }>([
  { name: 'a stranger at an agency', props: {}, tabs: ['Talent', 'Featured Work'], selected: 'Talent' },
  {
    name: 'a stranger, nobody confirmed',
    props: { rosterCounts: noCounts },
    tabs: [],
    selected: 'Featured Work',
  },
  {
    name: 'staff, nobody confirmed',
    props: { rosterCounts: noCounts, session: staff },
    tabs: ['Talent', 'Featured Work'],
    selected: 'Featured Work',
  },
  {
    name: 'a stranger at a magazine',
    props: { profile: vela, rosterCounts: null },
    tabs: [],
    selected: 'Published Work',
  },
])('$name begins with $selected', async ({ props, tabs, selected }) => {
  show(props);
  expect(await screen.findByText(selected)).toBeTruthy();
  expect(screen.queryAllByRole('tab').map(({ textContent }) => textContent)).toEqual(tabs);
  const name = tabs.length > 0 ? screen.getByRole('tab', { selected: true }) : screen.getByRole('heading');
  expect(name.textContent).toBe(selected);
});

test('an owner without public works finds the private ones', async () => {
  const account = { profile: vela, detail: {}, account: { email: null, privateWorkCount: 4 } };
  const api = new PretendApi().on('GET /v2/profiles/vela/account', { session: [account] });
  const { onSelectTab } = show({ profile: vela, rosterCounts: null, isOwner: true }, api);
  expect(await screen.findByText('No photos')).toBeTruthy();
  fireEvent.click(await screen.findByRole('button', { name: '4 private photos' }));
  expect(onSelectTab).toHaveBeenCalledWith('private');
});

test('the tabs stay while the next one loads', async () => {
  const { change } = show({ profile: vela, workCollectionFetcherResult: createFetcher([createWork()]) });
  expect(await screen.findByText('New')).toBeTruthy();
  change({ selectedTab: 'latest', workCollectionFetcherResult: createFetcher(null) });
  expect(screen.getByText('New')).toBeTruthy();
});

test('who may not see the works reads why, not that there are none', async () => {
  show({ profile: { ...vela, privacyLevel: 'connections_only' } });
  expect(await screen.findByRole('button', { name: 'Connect' })).toBeTruthy();
  expect(screen.queryByText('No photos')).toBeNull();
});

test('a first page of photos that the app may not show is no empty portfolio', async () => {
  const collectionId = 'profile/vela/hot';
  const store = createStore(getEmptyStoreState());
  store.setState((prevState) =>
    addWorksToCollectionStoreState({
      prevState,
      collectionId,
      newWorks: [],
      position: 0,
      complete: false,
      excludedSensitiveWorks: 15,
    }),
  );
  show({ profile: vela, rosterCounts: null, collectionId }, undefined, store);
  expect(await screen.findByText(/photos are being hidden/)).toBeTruthy();
  expect(screen.queryByText('No photos')).toBeNull();
});
