import { fireEvent, screen } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileDetailOrgWorkContent } from './ProfileDetailOrgWorkContent';

type Props = Parameters<typeof ProfileDetailOrgWorkContent>[0];

const counts = { verified: 2, unverified: 0, rejected: 0 };
const noCounts = { ...counts, verified: 0 };
const staff = createSession({ securityLevel: 35 });

function show(props: Partial<Props>, apiClient = new PretendApi()) {
  const session = props.session ?? createSession();
  const onSelectTab = vi.fn();
  const fetcher = { works: [], error: null, loading: false, stale: false } as unknown;
  apiClient.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [] });
  renderInApp(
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
      workCollectionFetcherResult={fetcher as Props['workCollectionFetcherResult']}
      workDetailRouteName="profile-work-detail"
      {...props}
    />,
    { apiClient, session },
  );
  return { onSelectTab };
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
