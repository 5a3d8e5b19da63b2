import { fireEvent, screen } from '@testing-library/react';

import type { Submission } from '@/domain/submissions/submission';

import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { SubmissionHeader } from './SubmissionHeader';

function show(submission: Partial<Submission>, viewerId = 7) {
  const actions = { onArchive: vi.fn(), onUnarchive: vi.fn(), onRequestCancel: vi.fn(), onDelete: vi.fn() };
  const router = { navigate: vi.fn(), replaceParams: vi.fn() };
  const viewerSession = createSession({ id: viewerId });
  renderInApp(
    <SubmissionHeader
      {...actions}
      submission={createSubmission(submission)}
      titlePosition="center"
      viewerSession={viewerSession}
    />,
    { route: { name: 'submission' }, router, session: viewerSession },
  );
  return { ...actions, ...router };
}

test.each<{ submission: Partial<Submission>; viewerId?: number; offers: string }>([
  { submission: { status: 'unfinished' }, offers: 'Edit, Archive, Report, Delete' },
  { submission: { status: 'submitted' }, offers: 'Edit, Archive, Request Cancel, Report' },
  { submission: { status: 'accepted', locked: true }, offers: 'Archive, Request Cancel, Report' },
  { submission: { status: 'rejected', archivedDate: 5 }, offers: 'Unarchive, Report' },
  { submission: { status: 'submitted' }, viewerId: 8, offers: 'Archive, Request Cancel, Report' },
])('$submission seen by $viewerId offers $offers', async ({ submission, viewerId, offers }) => {
  show(submission, viewerId);
  fireEvent.click(await screen.findByRole('button', { name: 'More' }));
  const sheet = screen.getByRole('dialog');
  const items = [...sheet.querySelectorAll('[role="button"]')].map(({ textContent }) => textContent);
  expect(items.filter((text) => text && text !== 'Done').join(', ')).toBe(offers);
});

test('the tabs change the page and leave the rest of its address', async () => {
  const { replaceParams } = show({});
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Chat');
  fireEvent.click(await screen.findByRole('tab', { name: 'Detail' }));
  expect(replaceParams).toHaveBeenCalledWith({ tab: 'detail' });
});
