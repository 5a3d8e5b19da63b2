import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { JobPost } from '@/domain/jobs/jobPost';
import {
  addPostsToCollectionStoreState,
  getCollectionPostsFromStoreState,
  getJobPostCollectionId,
} from '@/domain/jobs/jobPostStore';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../../test/members';
import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { JobPostActionBar } from './JobPostActionBar';

const client: Profile = { ...ana, id: 50, slug: 'vela', fullName: 'Vela' };
const agency: Profile = {
  ...ana,
  id: 60,
  slug: 'kite',
  fullName: 'Kite Models',
  profileType: 'organization',
  organizationAccountType: 'agency',
};
const post = {
  id: 9,
  slug: 'abc',
  status: 'open',
  openDate: 1,
  specialtyName: 'Photographer',
  jobType: 'editorial',
  posterProfile: client,
  viewerSaves: [],
  viewerContracts: [],
} as unknown as JobPost;

const FIND = 'GET /v2/job-posts/abc/applicant-contracts';
const CREATE = 'POST /v2/job-contracts';
const application = (id: number, changes: object = {}) => ({
  id,
  applicantProfileId: ana.id,
  dateFinalized: null,
  ...changes,
});

interface Viewer {
  readonly jobPost?: Partial<JobPost>;
  readonly profile?: Partial<Profile>;
  readonly detail?: Partial<ProfileDetail>;
  readonly over18?: boolean;
}

function openBar({ jobPost, profile, detail = {}, over18 = true }: Viewer = {}) {
  const api = new PretendApi().on(FIND, { jobContract: [] }).on(CREATE, { jobContract: [application(7)] });
  const navigate = vi.fn();
  const isFocused = vi.fn(() => true);
  const onRefresh = vi.fn();
  const shown = { ...post, ...jobPost };
  const store = createStore({ ...getEmptyStoreState(), jobPostsBySlug: { abc: shown } });
  const session = { ...createSession(profile), detail, account: { email: 'ana@example.com', over18 } };
  renderInApp(
    <JobPostActionBar
      applicationCount={0}
      jobPost={shown}
      onRefresh={onRefresh}
      onViewTips={() => {}}
      showApplications={false}
    />,
    { apiClient: api, session, store, router: { navigate, isFocused } },
  );
  return { api, navigate, isFocused, onRefresh, store };
}

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const leadsTo = (contractId: number) => ({
  routeName: 'job-contract-detail',
  params: { jobPostSlug: 'abc', contractId },
});

test('who applies goes on with an application that was begun elsewhere, or starts one', async () => {
  const first = openBar();
  first.api.on(FIND, { jobContract: [application(5, { dateFinalized: 1 }), application(6)] });
  await press('Apply');
  await waitFor(() => expect(first.navigate).toHaveBeenCalledWith(leadsTo(6)));
  expect(first.api.received(CREATE)).toEqual([]);
});

test('a model who was hired finds the proposal without a checkup, and applies for no second place', async () => {
  const withdrawn = application(5, { status: 'withdrawn_by_applicant', dateFinalized: 1 });
  const accepted = application(6, { status: 'accepted_by_both', dateFinalized: 2 });
  const { api, navigate } = openBar({
    jobPost: { viewerContracts: [withdrawn, accepted] as never },
    profile: { defaultSpecialtyName: 'Model' }, // with an empty card
  });
  api.on(FIND, { jobContract: [withdrawn, accepted] });
  await press('View Proposal');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(leadsTo(6)));
  expect(api.received(CREATE)).toEqual([]);
});

test('a job that opens while its page stands there takes applications at once', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  openBar({ jobPost: { openDate: Date.now() + 3_600_000 } });
  expect(screen.queryByRole('button', { name: 'Apply' })).toBeNull();
  act(() => void vi.advanceTimersByTime(2 * 3_600_000));
  screen.getByRole('button', { name: 'Apply' });
});

test('who went elsewhere while the application was made stays there', async () => {
  const { api, navigate, isFocused, store } = openBar();
  api.on(CREATE, () => {
    isFocused.mockReturnValue(false);
    return { jobContract: [application(7)] };
  });
  await press('Apply');
  await waitFor(() => expect(isFocused).toHaveBeenCalled());
  expect(navigate).not.toHaveBeenCalled();
  // Its card says there that something was begun.
  expect(store.getState().jobPostsBySlug?.abc?.viewerContracts).toEqual([application(7)]);
});

test('a failure leaves the button ready for another try', async () => {
  const { api, navigate } = openBar();
  api.on(CREATE, new Error('Offline'));
  await press('Apply');
  await screen.findByText('Unable to start application. Please try again.');
  api.on(CREATE, { jobContract: [application(7)] });
  await press('Apply');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(leadsTo(7)));
});

test('who speaks for an organisation chooses in whose name they apply', async () => {
  const { api, navigate } = openBar({ detail: { managedReps: [{ managedProfile: agency }] as never } });
  await press('Apply');
  await press(/^Kite Models,/);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(leadsTo(7)));
  expect(api.received(CREATE)).toEqual([{ postId: 9, applicantProfileSlug: 'kite' }]);
});

test('minors are told before anything is sent', async () => {
  const { api } = openBar({ over18: false });
  await press('Apply');
  await screen.findByText('You must be 18 or older');
  expect(api.requests).toEqual([]);
});

test('a model brings an old model card up to date first', async () => {
  const dateLastCheckup = Date.now() - 181 * 86_400_000;
  const { navigate } = openBar({
    profile: { defaultSpecialtyName: 'Model' },
    detail: { digitals: [{}], measurements: { heightInches: 70, dateLastCheckup } } as never,
  });
  await press('Apply');
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith({
      routeName: 'model-checkup',
      params: { slug: 'ana', source: 'job', destPath: '/job-contract-detail?contractId=7&jobPostSlug=abc' },
    }),
  );
});

test('a bookmark that the service refuses goes out again', async () => {
  const { store, api } = openBar();
  api.on('POST /v2/job-posts/abc/save', new Error('No'));
  await press('Save');
  expect(store.getState().jobPostsBySlug?.abc?.viewerSaves).toEqual([{ profileId: ana.id }]);
  await screen.findByText('Unable to save or unsave job. Please try again.');
  expect(store.getState().jobPostsBySlug?.abc?.viewerSaves).toEqual([]);
});

test('the bookmark takes back every save of the member’s profiles at once', async () => {
  const { api, onRefresh, store } = openBar({
    jobPost: { viewerSaves: [{ profileId: ana.id }, { profileId: agency.id }] },
    detail: { managedReps: [{ managedProfile: agency }] as never },
  });
  api.on('POST /v2/job-posts/abc/unsave', {});
  await press('Saved');
  expect(store.getState().jobPostsBySlug?.abc?.viewerSaves).toEqual([]);
  await waitFor(() => expect(onRefresh).toHaveBeenCalled());
  expect(api.received('POST /v2/job-posts/abc/unsave')).toEqual([
    { forProfileSlug: 'ana' },
    { forProfileSlug: 'kite' },
  ]);
});

test('a post that only an organisation had saved leaves the saved posts of its speaker too', async () => {
  const { api, onRefresh, store } = openBar({
    jobPost: { viewerSaves: [{ profileId: agency.id }] },
    detail: { managedReps: [{ managedProfile: agency }] as never },
  });
  const collectionId = getJobPostCollectionId({ type: 'saved', forProfileSlug: 'ana' });
  const list = { total: 1, complete: true, metadata: null, position: 0, fetchKey: 'all' };
  store.setState((prevState) =>
    addPostsToCollectionStoreState({ ...list, prevState, collectionId, newPosts: [post] }),
  );
  const getSaved = () => getCollectionPostsFromStoreState(store.getState(), collectionId, 'all').jobPosts;
  expect(getSaved()).toHaveLength(1);

  api.on('POST /v2/job-posts/abc/unsave', {});
  await press('Save');
  await waitFor(() => expect(onRefresh).toHaveBeenCalled());
  expect(getSaved()).toBeNull();
});
