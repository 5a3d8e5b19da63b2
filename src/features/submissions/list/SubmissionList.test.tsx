import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { SubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import type { Submission, SubmissionMessage } from '@/domain/submissions/submission';
import { getSubmissionDetailRoute } from '@/navigation/routeHelpers';

import { ana, createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { archiveSubmission } from '../archiveSubmission';
import { createTempMessageItem } from '../chat/submissionChatItem';
import { SubmissionList } from './SubmissionList';
import { SubmissionListFilters } from './SubmissionListFilters';

vi.mock('@/core/push/realtime', () => ({ subscribeToInAppNotifications: () => () => {} }));

const all: SubmissionListParams = { search: null, status: null, archived: null };
const LIST = 'GET /v2/profiles/ana/submissions';
const NOW = 1_800_000_000_000;
const sent = { status: 'submitted', dateLastActivity: NOW, dateCreated: NOW } as const;

function show(answer: readonly Submission[] | Error, filters: Partial<SubmissionListParams> = {}) {
  const apiClient = new PretendApi().on(LIST, answer instanceof Error ? answer : { submission: answer });
  const onChangeListParams = vi.fn();
  const navigate = vi.fn();
  renderInApp(
    <SubmissionList
      archived={null}
      getSubmissionRoute={getSubmissionDetailRoute}
      onChangeListParams={onChangeListParams}
      profile={ana}
      search={null}
      status={null}
      viewerSession={createSession()}
      {...filters}
    />,
    { apiClient, router: { navigate } },
  );
  return { apiClient, onChangeListParams, navigate, asked: () => apiClient.asked(LIST) };
}

beforeEach(() => vi.spyOn(Date, 'now').mockReturnValue(NOW + 3 * 3_600_000));
afterEach(() => vi.restoreAllMocks());

const notice = (body: string) =>
  ({ type: 'sent_notification', data: { notificationType: 'received', body }, profile: vela }) as const;
const message = { type: 'add_message', message: 'Two of them.', profile: ana } as SubmissionMessage;

test.each<{ item: Submission['latestActivityItem']; status: Submission['status']; line: string }>([
  { item: null, status: 'submitted', line: '3h · Awaiting Decision' },
  { item: null, status: 'unfinished', line: '3h · Unfinished' },
  { item: null, status: 'canceled', line: '3h' },
  {
    item: { id: 1, dateCreated: NOW, ...notice('Thank you.\n\nWe read it soon.') },
    status: 'submitted',
    line: '3h · Thank you. We read it soon.',
  },
  {
    item: { ...message, id: 2, dateCreated: NOW },
    status: 'submitted',
    line: '3h · You: Two of them.',
  },
  {
    item: { ...createTempMessageItem(ana, 'So do we.', moss), dateCreated: NOW }, // by who writes for them
    status: 'submitted',
    line: '3h · You: So do we.',
  },
])('a row says "$line"', async ({ item, status, line }) => {
  show([createSubmission({ ...sent, status, latestActivityItem: item, title: 'Salt', amountPaid: '25.00' })]);
  expect(await screen.findByText(line)).toBeTruthy();
  expect(screen.getByRole('link', { name: /Salt/ }).textContent).toContain('$25.00 · Vela · Print · Call 1');
});

test('a row with news is marked until it is opened', async () => {
  const { navigate } = show([createSubmission({ ...sent, id: 5 })]);
  const row = await screen.findByRole('link', { name: /Untitled/ });
  expect(screen.getByLabelText('New activity')).toBeTruthy();
  fireEvent.click(row);
  expect(screen.queryByLabelText('New activity')).toBeNull();
  expect(navigate).toHaveBeenCalledWith({
    routeName: 'submission',
    params: { slug: 'ana', submissionId: 5 },
  });
});

test.each([
  { filters: {}, asks: { archived: 'false' } },
  { filters: { status: 'accepted' }, asks: { status: 'accepted' } },
  { filters: { search: 'salt' }, asks: { search: 'salt' } },
  { filters: { archived: true, search: 'salt' }, asks: { archived: 'true', search: 'salt' } },
])('$filters asks for $asks', async ({ filters, asks }) => {
  const { asked } = show([], filters);
  await waitFor(() => expect(asked()).toEqual([{ offset: '0', limit: '20', ...asks }]));
});

test('a pill takes the place of a search that is still being typed', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { onChangeListParams } = show([]);
  const box = screen.getByLabelText<HTMLInputElement>('Search submissions');

  fireEvent.change(box, { target: { value: 'sal' } });
  fireEvent.change(box, { target: { value: 'salt' } });
  await act(() => vi.advanceTimersByTimeAsync(500));
  fireEvent.change(box, { target: { value: 'salty' } });
  fireEvent.click(screen.getByRole('button', { name: 'Archived' }));
  await act(() => vi.advanceTimersByTimeAsync(5000));

  expect(onChangeListParams.mock.calls).toEqual([
    [{ search: 'salt', status: null, archived: null }],
    [{ search: null, status: null, archived: true }],
  ]);
  expect(box.value).toBe('');
});

test('the search box follows a search that is changed elsewhere, and no other change', async () => {
  const show = (search: string | null) => (
    <SubmissionListFilters onChangeParams={() => {}} params={{ ...all, search }} />
  );
  const { rerender } = renderInApp(show('salt'));
  const box = screen.getByLabelText<HTMLInputElement>('Search submissions');
  fireEvent.change(box, { target: { value: 'salty' } });
  rerender(show('salt'));
  expect(box.value).toBe('salty');
  rerender(show(null));
  expect(box.value).toBe('');
  await screen.findByRole('button', { name: 'Archived' });
});

test('the list loads again once a submission is archived, and stays when that fails', async () => {
  const { apiClient, asked } = show([createSubmission({ ...sent, id: 5, title: 'Salt' })]);
  await screen.findByText('Salt');
  apiClient.on('POST /v2/submissions/5/archive', {}).on(LIST, new Error('No network'));
  await act(() => archiveSubmission(apiClient, 5));
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByText('Salt')).toBeTruthy();

  apiClient.on(LIST, { submission: [] });
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText('You have not submitted anything yet');
  expect(asked()).toHaveLength(3);
});

test('a first page that fails leaves the filters in reach', async () => {
  show(new Error('No network'));
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByRole('button', { name: 'Archived' })).toBeTruthy();
});
