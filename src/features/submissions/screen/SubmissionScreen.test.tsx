import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { passesInAppNotificationFilters } from '@/core/push/inAppNotifications';
import { parsePusherNotification } from '@/core/push/realtime';
import { createStore } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';

import { createInvite } from '../../../../test/invites';
import { createSession } from '../../../../test/members';
import { moss } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { SubmissionScreen } from './SubmissionScreen';

const refreshCounts = vi.hoisted(() => vi.fn());
vi.mock(import('@/member/news/NotificationProvider'), async (importOriginal) => ({
  ...(await importOriginal()),
  useNotificationContext: () => ({ refreshCounts }) as never,
}));

const DETAIL = 'GET /v2/submissions/77/detail';
const INVITE = 'GET /v2/submissions/77/team-invite';
const SEEN = 'POST /v2/submissions/77/mark-notifications-seen';

interface Visit {
  readonly submission?: Partial<Submission>;
  readonly viewer?: Parameters<typeof createSession>[0];
  readonly params?: object;
  /** For which the viewer acts. */
  readonly brand?: Profile;
  readonly invite?: Parameters<PretendApi['on']>[1];
  readonly activity?: readonly object[];
}

function open({ submission, viewer, params, brand, activity = [], ...visit }: Visit = {}) {
  const { invite = { invite: [createInvite()] } } = visit;
  const apiClient = new PretendApi()
    .on(DETAIL, () => ({
      submission: [createSubmission({ title: 'Salt', status: 'submitted', ...submission })],
    }))
    .on(INVITE, invite)
    .on('GET /v2/submissions/77/activity', { submissionActivity: activity })
    .on(SEEN, {});
  const managedReps = brand ? [{ id: 1, title: '', managedProfile: brand }] : [];
  const session = { ...createSession(viewer), detail: { managedReps } };
  const shown = [createSession().profile, ...(brand ? [brand] : [])];
  const store = createStore({
    profilesBySlug: Object.fromEntries(shown.map((profile) => [profile.slug, { ...profile, detail: {} }])),
  });
  const router = { navigate: vi.fn(), replaceParams: vi.fn(), back: vi.fn(), isFocused: vi.fn(() => true) };
  const route = { name: 'submission', params: { slug: 'ana', submissionId: '77', ...params } };
  renderInApp(<SubmissionScreen />, { apiClient, session, store, route, router });
  return { apiClient, store, ...router, count: (name: string) => apiClient.asked(name).length };
}

beforeEach(() => refreshCounts.mockClear());

test.each<Visit & { who: string; marks: number }>([
  { who: 'the submitter', marks: 1 },
  { who: 'the submitter, who has seen it all', submission: { lastSeen: 2000 }, marks: 0 },
  { who: 'the submitter of an unfinished one', submission: { status: 'unfinished' }, marks: 0 },
  { who: 'staff', viewer: { id: 9, slug: 'ilva', securityLevel: 35 }, marks: 0 },
])('$who follows a submission', async ({ marks, ...visit }) => {
  const { store, count } = open(visit);
  await screen.findByRole('heading', { name: 'Salt' });
  await waitFor(() => expect(store.getState().workCollectionsById ?? {}).toHaveProperty(['submission/77']));
  await waitFor(() => expect(count(SEEN)).toBe(marks));
  await waitFor(() => expect(refreshCounts).toHaveBeenCalledTimes(marks));
});

test('whoever acts for a brand writes in its name, also where the way here named their own', async () => {
  const brand = { ...moss, organizationAccountType: 'brand' } as const;
  const { apiClient } = open({ brand, submission: { submitter: brand } });
  const SEND = 'POST /v2/submissions/77/send-message';
  apiClient.on(SEND, {});
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'The coats are back.' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Send' }));
  await waitFor(() => expect(apiClient.received(SEND)).toMatchObject([{ senderSlug: brand.slug }]));
});

test('who opens a submission at its brand, which has no photos yet, is asked for some', async () => {
  const received = { notificationType: 'received', body: 'Thank you.' };
  open({
    brand: moss,
    submission: { submitter: moss },
    params: { slug: moss.slug },
    activity: [{ id: 1, type: 'sent_notification', dateCreated: 1000, profile: null, data: received }],
  });
  await screen.findByText('Add Photos');
});

test('others are refused, and nothing counts as seen', async () => {
  const { store, count } = open({ viewer: { id: 8, slug: 'bo' } });
  await screen.findByText(/Not authorized to view submission as submitter/);
  expect(store.getState().workCollectionsById).toBeUndefined();
  expect(count(SEEN)).toBe(0);
});

test('news about the submission is not announced but shown; other news pass', async () => {
  const { count } = open();
  await screen.findByRole('heading', { name: 'Salt' });
  const announce = (submissionId: unknown) =>
    passesInAppNotificationFilters(parsePusherNotification({ title: 'Vela', data: { submissionId } })!);

  expect([announce(78), announce('77'), count(DETAIL)]).toEqual([true, true, 1]);
  act(() => expect(announce(77)).toBe(false));
  await waitFor(() => expect(count(DETAIL)).toBe(2));
});

test.each([
  { error: new Error('No network'), stays: true },
  { error: Object.assign(new Error('Not found'), { name: 'ApiNotFoundError' }), stays: false },
])('after $error the submission stays in sight: $stays', async ({ error, stays }) => {
  const { apiClient, count } = open();
  await screen.findByRole('heading', { name: 'Salt' });
  apiClient.on(DETAIL, error);
  passesInAppNotificationFilters(parsePusherNotification({ data: { submissionId: 77 } })!);
  await waitFor(() => expect(count(DETAIL)).toBe(2));
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Salt' }) !== null).toBe(stays));
});

test('without its team invite the submission shows all the same, and the next news ask for it again', async () => {
  const { count } = open({ invite: new Error('lost') });
  await screen.findByRole('heading', { name: 'Salt' });
  expect(count(INVITE)).toBe(1);
  passesInAppNotificationFilters(parsePusherNotification({ data: { submissionId: 77 } })!);
  await waitFor(() => expect(count(INVITE)).toBe(2));
});

test('a submission is left before it is archived', async () => {
  const { apiClient, back } = open();
  let wasLeft = false;
  apiClient.on('POST /v2/submissions/77/archive', () => {
    wasLeft = back.mock.calls.length > 0;
    return {};
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Archive' }));
  await waitFor(() => expect(wasLeft).toBe(true));
});

test.each([
  { isHere: true, moves: 1 },
  { isHere: false, moves: 0 },
])('once a draft is deleted, the member still here ($isHere) is taken back', async ({ isHere, moves }) => {
  const { apiClient, back, isFocused } = open({ submission: { status: 'unfinished' } });
  apiClient.on('DELETE /v2/submissions/77', () => {
    isFocused.mockReturnValue(isHere);
    return {};
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Delete' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Delete Submission' }));
  await waitFor(() => expect(isFocused).toHaveBeenCalled());
  expect(back).toHaveBeenCalledTimes(moves);
});

test('without a profile in its route, the screen takes the member’s own', async () => {
  const { replaceParams } = open({ params: { slug: undefined } });
  await waitFor(() => expect(replaceParams).toHaveBeenCalledWith({ slug: 'ana' }));
});
