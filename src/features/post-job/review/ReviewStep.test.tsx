import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { JobPost } from '@/domain/jobs/jobPost';
import { addJobPostToStoreState } from '@/domain/jobs/jobPostStore';
import type { Profile } from '@/domain/profile/profile';

import { wait } from '../../../../test/drag';
import { createJobPost } from '../../../../test/jobPosts';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ReviewStep } from './ReviewStep';

const OPEN = 'POST /v2/job-posts/roof/open';
const REVIEW = 'POST /v2/profiles/ana/submit-for-review';

function open(
  apiClient: PretendApi,
  poster: Partial<Profile> = {},
  service: Partial<JobPost> = {},
  draft: Partial<JobPost> = {},
) {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const onContinue = vi.fn();
  const data = createJobPost({ posterProfile: { ...ana, ...poster }, ...draft });
  const store = createStore(getEmptyStoreState());
  const refresh = async () =>
    store.setState((state) => addJobPostToStoreState(state, { ...data, ...service }));
  renderInApp(
    <ReviewStep
      account={createSession(poster)}
      editorSession={createSession()}
      jobPostFetcher={{ req: { loading: false, error: null, data }, refresh }}
      loading={false}
      onContinue={onContinue}
      onEdit={() => {}}
      onSaveForLater={() => {}}
    />,
    { apiClient, store, router: {} },
  );
  return onContinue;
}

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await wait(500);
}

test('a post that could not open is posted with the next press', async () => {
  const apiClient = new PretendApi().on(OPEN, new Error('lost'));
  const onContinue = open(apiClient);
  await press('Post Job');
  expect(apiClient.received(OPEN)).toEqual([]);
  await press('Agree and Post');
  expect(screen.getByText('Unable to post job. Please try again.')).toBeTruthy();
  expect(onContinue).not.toHaveBeenCalled();

  apiClient.on(OPEN, {});
  await press('OK');
  await press('Agree and Post');
  expect(apiClient.received(OPEN)).toHaveLength(2);
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('a post that lay on the page for a week opens now, not a week ago', async () => {
  const apiClient = new PretendApi().on(OPEN, {});
  open(apiClient);
  const now = Date.now() + 7 * 86_400_000;
  vi.setSystemTime(now);
  await press('Post Job');
  await press('Agree and Post');
  const [sent] = apiClient.received(OPEN) as { openDate: number }[];
  expect(sent!.openDate).toBeGreaterThanOrEqual(now);
});

test('a post that opened, though the answer was lost, is not opened again', async () => {
  const apiClient = new PretendApi().on(OPEN, new Error('lost'));
  const service: { status?: JobPost['status'] } = {};
  const onContinue = open(apiClient, {}, service);
  await press('Post Job');
  await press('Agree and Post');
  service.status = 'open';
  await press('OK');
  await press('Agree and Post');
  expect(apiClient.received(OPEN)).toHaveLength(1);
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('who posts what was posted on another device meanwhile goes on', async () => {
  const refusal = new ApiError(undefined, { status: 'userError' }, { url: '' });
  const apiClient = new PretendApi().on(OPEN, refusal);
  const onContinue = open(apiClient, {}, { status: 'open' });
  await press('Post Job');
  await press('Agree and Post');
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Unable to post job. Please try again.')).toBeNull();
});

test('who disagrees while their business is being submitted posts nothing', async () => {
  const submission = createDelayedAnswer();
  const apiClient = new PretendApi().on(REVIEW, submission.answer).on(OPEN, {});
  const onContinue = open(apiClient, { profileType: 'organization', securityLevel: 10 });
  await press('Post Job');
  await press('Agree and Post');
  await press('I Do Not Agree');
  await press('Post Job');
  expect(screen.queryByText('Agree and Post')).toBeNull(); // still busy with the first

  submission.resolve({});
  await wait(500);
  expect(apiClient.received(OPEN)).toEqual([]);
  expect(onContinue).not.toHaveBeenCalled();
  await press('Post Job');
  await press('Agree and Post');
  expect(apiClient.received(OPEN)).toHaveLength(1);
});

test.each([
  { draft: { currencyMajorPart: null }, asks: 'Amount required' },
  { draft: { targetLocation: null }, asks: 'Location required' },
])('a draft that was saved for later with $draft is not posted so', async ({ draft, asks }) => {
  open(new PretendApi(), {}, {}, draft);
  await press('Post Job');
  screen.getByText(asks);
  expect(screen.queryByText('Agree and Post')).toBeNull();
});
