import { fireEvent, screen, within } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { createCall, createRep, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileDetailOrgContent, type ProfileDetailOrgContentProps } from './ProfileDetailOrgContent';

const calls = [createCall({ id: 1 }), createCall({ id: 2 })];
const stats = { publisherAcceptPercent: 20, categoryAcceptPercent: -1, submissionVolumePercentileRank: 1 };

function show(props: Partial<ProfileDetailOrgContentProps>) {
  const apiClient = new PretendApi()
    .on('GET /v2/submission-stats/vela/submission-percentile', { publisherSubmissionStats: [stats] })
    .on('GET /v2/profiles/ana/submissions', { submission: [] });
  const session = {
    ...createSession(),
    detail: { managedReps: props.isOwner ? [{ managedProfile: vela } as never] : [] },
  };
  const collection = { works: null, error: null, loading: true, stale: false } as unknown;
  renderInApp(
    <ProfileDetailOrgContent
      collectionId="profile/vela/hot"
      groupId={null}
      isOwner={false}
      onRefresh={() => Promise.resolve()}
      onSelectCategory={() => {}}
      onSelectTab={() => {}}
      orgData={{ slug: 'vela', covers: [], jobPosts: [], submissionCategories: calls }}
      profile={vela}
      profileDetail={{ reps: [createRep('Ines'), createRep('Otto', { displayPublicly: false })] }}
      profileSummary={{ followerCount: 3, connectionCount: 0, collabCount: 0, loveCount: 0 }}
      refreshKey={null}
      selectedCategorySlug={null}
      selectedTab="hot"
      session={session}
      showSidebar={false}
      workCollectionFetcherResult={collection as ProfileDetailOrgContentProps['workCollectionFetcherResult']}
      workDetailRouteName="profile-work-detail"
      {...props}
    />,
    { apiClient, session },
  );
}

test('a stranger sees the calls and the team of a magazine, and can submit', async () => {
  show({});
  expect(await screen.findByText('2 Calls for Work')).toBeTruthy();
  expect(screen.getByText('Ines')).toBeTruthy();
  expect(screen.queryByText('Otto')).toBeNull();

  fireEvent.click(screen.getByText('Submit'));
  const sheet = within(await screen.findByRole('dialog', { name: 'Vela' }));
  expect(await sheet.findAllByRole('link', { name: /^Call/ })).toHaveLength(2);
  expect(await sheet.findByText('New to submissions?')).toBeTruthy();
});

const orgData = { slug: 'vela', covers: [], jobPosts: [], submissionCategories: [] };

test.each([
  {
    name: 'calls that take nothing',
    props: { profile: { ...vela, acceptsSubmissions: false } },
    prompt: false,
  },
  { name: 'no calls, to a stranger', props: { orgData }, prompt: false },
  { name: 'no calls, to the owner', props: { orgData, isOwner: true }, prompt: true },
  {
    name: 'calls that did not load, to the owner',
    props: { orgData: { ...orgData, isPartial: true as const }, isOwner: true },
    prompt: false,
  },
])('$name: nobody can submit; a new call is offered: $prompt', async ({ props, prompt }) => {
  show(props);
  expect(await screen.findByText('About Vela')).toBeTruthy();
  expect(screen.queryByText('Submit')).toBeNull();
  expect(screen.queryByText('Add a Call for Work') !== null).toBe(prompt);
});

test('of a blocked organisation only the name is left', async () => {
  show({ profile: { ...vela, blockStatus: 'blockedByOther' } });
  expect(await screen.findByText('You are blocked')).toBeTruthy();
  expect(screen.queryByText('About Vela')).toBeNull();
  expect(screen.queryByText('Submit')).toBeNull();
});
