import { fireEvent, screen } from '@testing-library/react';

import { ApiError, TransferError } from '@/core/api/ApiError';
import { setUnsentOwner } from '@/core/storage/unsent';
import type { ManagedRep } from '@/domain/profile/profile';
import type { RouteRecord } from '@/navigation/routeNames';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { PostJobContent } from './PostJobContent';

const session = createSession({ cityName: 'Los Angeles, CA' });
const post = {
  slug: 'a',
  status: 'draft',
  specialtyName: 'Model',
  jobType: null,
  attachments: [],
  posterProfile: session.profile,
};

function open(apiClient: PretendApi, params: object, viewer = session) {
  const moves: unknown[] = [];
  vi.useFakeTimers();
  renderInApp(<PostJobContent />, {
    apiClient,
    session: viewer,
    route: { name: 'post-job', params },
    router: {
      navigate: ({ params: next }: RouteRecord) => moves.push(next),
      replaceParams: (next) => moves.push(next),
    },
  });
  return moves;
}

test('two quick presses start one post', async () => {
  const creation = createDelayedAnswer();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/posted-job-posts', { jobPost: [] })
    .on('POST /v2/job-posts', creation.answer);
  const moves = open(apiClient, {});
  await wait(0);
  fireEvent.click(screen.getByRole('radio', { name: 'Model' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Photographer' }));
  creation.resolve({ jobPost: [post] });
  await wait(500);
  expect(apiClient.received('POST /v2/job-posts')).toEqual([
    { posterProfileSlug: 'ana', specialtyName: 'Model' },
  ]);
  expect(moves).toEqual([{ jobPostSlug: 'a' }, { jobPostSlug: 'a', step: 'jobType' }]);
});

test('a post whose making was not answered is not made again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  setUnsentOwner(session.profile.id);
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/posted-job-posts', { jobPost: [] })
    .on('POST /v2/job-posts', new TransferError());
  const moves = open(apiClient, { skippedDrafts: 'true' });
  await wait(0);
  fireEvent.click(screen.getByRole('radio', { name: 'Model' }));
  await wait(500);
  apiClient.on('GET /v2/profiles/ana/posted-job-posts', { jobPost: [post] });
  fireEvent.click(screen.getByRole('radio', { name: 'Model' }));
  await wait(500);
  expect(apiClient.received('POST /v2/job-posts')).toHaveLength(1);
  expect(moves).toContainEqual({ jobPostSlug: 'a', skippedDrafts: 'true', step: 'jobType' });
});

test('an answer that could not be kept leaves the member on the step, where they try again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const update = 'POST /v2/job-posts/a/full-update';
  const apiClient = new PretendApi()
    .on('GET /v2/job-posts/a', { jobPost: [post] })
    .on(update, new Error('lost'));
  const moves = open(apiClient, { step: 'jobType', jobPostSlug: 'a' });
  await wait(0);
  fireEvent.click(screen.getByRole('radio', { name: /Editorial/ }));
  await wait(0);
  expect(screen.getByText('Unable to update job post. Please try again.')).toBeTruthy();
  expect(moves).toEqual([]);

  apiClient.on(update, {});
  fireEvent.click(screen.getByRole('radio', { name: /Editorial/ }));
  await wait(0);
  expect(moves).toEqual([{ step: 'howMany', jobPostSlug: 'a' }]);
});

test('who deletes their only draft goes on to the first question', async () => {
  const drafts = 'GET /v2/profiles/ana/posted-job-posts';
  const apiClient = new PretendApi().on(drafts, { jobPost: [post] }).on('POST /v2/job-posts/a/delete', () => {
    apiClient.on(drafts, { jobPost: [] });
    return {};
  });
  open(apiClient, {});
  await wait(0);
  fireEvent.click(screen.getByLabelText('Delete draft'));
  await wait(0);
  fireEvent.click(screen.getByRole('button', { name: 'Delete Draft' }));
  await wait(0);
  expect(screen.getByText('Who are you looking for?')).toBeTruthy();
});

const vela = { ...session.profile, id: 70, slug: 'vela', profileType: 'organization' as const };
const managedReps = [{ managedProfile: vela }] as unknown as ManagedRep[];
const rep = { ...session, detail: { ...session.detail, managedReps } };
const VELA_ACCOUNT = 'GET /v2/profiles/vela/account';
const velaAnswer = { session: [{ ...session, profile: vela }] };

test.each([{ poster: session.profile }, { poster: vela }])(
  'who has joined a team since a post was begun for $poster.slug goes on with it, and in that name',
  async ({ poster }) => {
    const apiClient = new PretendApi()
      .on('GET /v2/job-posts/a', { jobPost: [{ ...post, posterProfile: poster }] })
      .on(VELA_ACCOUNT, velaAnswer);
    open(apiClient, { step: 'jobType', jobPostSlug: 'a' }, rep);
    expect(screen.queryByText('Create post as')).toBeNull();
    await wait(0);
    await wait(0);
    expect(screen.getByRole('radio', { name: /Editorial/ })).toBeTruthy();
  },
);

const chosenVela = { slug: 'vela', skippedDrafts: 'true', skippedCityRestriction: 'true' };

test('who chose a team that has let them go hears of it, and begins no post in their own name', async () => {
  const refusal = new ApiError(new Response(), { status: 'unauthorized' }, { url: '' });
  const apiClient = new PretendApi()
    .on(VELA_ACCOUNT, refusal)
    .on('GET /v2/app-session', { session: [session] });
  open(apiClient, chosenVela, rep);
  await wait(0);
  await wait(0);
  expect(apiClient.received('GET /v2/app-session')).toHaveLength(1);
  expect(screen.queryByText('Who are you looking for?')).toBeNull();
  expect(screen.getByText('No access')).toBeTruthy();
});

test('who chose a team without an answer can try again', async () => {
  const apiClient = new PretendApi().on(VELA_ACCOUNT, new TransferError());
  open(apiClient, chosenVela, rep);
  await wait(0);
  apiClient.on(VELA_ACCOUNT, velaAnswer);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await wait(0);
  expect(screen.getByText('Who are you looking for?')).toBeTruthy();
});
