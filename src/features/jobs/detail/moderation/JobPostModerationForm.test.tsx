import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { JobPost, JobPostChangeLog } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../../test/members';
import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { isApprovalAwaited } from './jobPostModeration';
import { JobPostModerationForm } from './JobPostModerationForm';

const staff: Profile = { ...ana, id: 3, securityLevel: 35 };
const decide = (newValue: string, editor: Profile) =>
  ({
    editor,
    updatedValues: { moderationStatus: { oldValue: null, newValue } },
  }) as unknown as JobPostChangeLog;

test.each<{
  status: JobPost['moderationStatus'];
  logs: JobPostChangeLog[] | null;
  isAwaited: boolean | null;
}>([
  { status: 'under_review', logs: null, isAwaited: true },
  { status: 'restricted', logs: null, isAwaited: null },
  { status: 'restricted', logs: [], isAwaited: false },
  { status: 'restricted', logs: [decide('under_review', staff)], isAwaited: true },
  { status: 'restricted', logs: [decide('under_review', ana)], isAwaited: false },
  {
    status: 'restricted',
    logs: [decide('under_review', staff), decide('restricted', staff)],
    isAwaited: false,
  },
])('a client of a post $status waits to hear of an approval: $isAwaited', ({ status, logs, isAwaited }) => {
  expect(isApprovalAwaited({ moderationStatus: status }, logs)).toBe(isAwaited);
});

const APPROVE_POSTER = 'POST /v2/admin/profiles/ana/approve';
const APPROVE = 'POST /v2/admin/job-posts/abc/approve';

function openForm(poster: Partial<Profile>, stored: JobPost['moderationStatus'] = 'under_review') {
  const api = new PretendApi()
    .on('GET /v2/job-posts/abc/change-log', { jobPostChangeLog: [] })
    .on('GET /v2/admin/profiles/ana', { profile: [{ ...ana, ...poster }] })
    .on('GET /v2/admin/job-posts/abc', { jobPost: [{ moderationStatus: stored }] })
    .on(APPROVE_POSTER, {})
    .on(APPROVE, {});
  const onDone = vi.fn();
  const jobPost = {
    slug: 'abc',
    moderationStatus: 'under_review',
    posterProfile: { ...ana, ...poster },
  } as JobPost;
  renderInApp(<JobPostModerationForm jobPost={jobPost} onDone={onDone} />, {
    apiClient: api,
    session: createSession(staff),
  });
  return { api, onDone };
}

test('a new member is approved with their first job', async () => {
  const { api, onDone } = openForm({ securityLevel: 20 });
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(api.requests.flatMap(({ name }) => (name.startsWith('POST') ? [name] : []))).toEqual([
    APPROVE_POSTER,
    APPROVE,
  ]);
  expect(api.received(APPROVE)).toEqual([{ changeLogNote: null, sendNotifications: true }]);
});

test('a job that a colleague has rejected meanwhile is not approved, nor is the new member behind it', async () => {
  const { api, onDone } = openForm({ securityLevel: 20 }, 'rejected');
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await screen.findByText(/A colleague has decided/);
  expect([...api.received(APPROVE), ...api.received(APPROVE_POSTER)]).toEqual([]);
  expect(onDone).not.toHaveBeenCalled();
});

test('who was rejected is approved only on purpose', () => {
  openForm({ securityLevel: 15 });
  const isOff = () => screen.getByRole('button', { name: 'Submit' }).getAttribute('aria-disabled') === 'true';
  expect(isOff()).toBe(true);
  fireEvent.click(screen.getByRole('checkbox', { name: /Also approve/ }));
  expect(isOff()).toBe(false);
});
