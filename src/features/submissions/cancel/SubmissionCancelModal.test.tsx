import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { setUnsentOwner } from '@/core/storage/unsent';
import type { SubmissionStatus } from '@/domain/submissions/submission';
import * as feedback from '@/ui/dialogs/showActionFeedback';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { SubmissionCancelModal } from './SubmissionCancelModal';

const CANCEL = 'POST /v2/submissions/77/cancel';
const ASK = 'POST /v2/submissions/77/send-message';

function open(status: SubmissionStatus, apiClient: PretendApi) {
  const [onClose, navigate] = [vi.fn(), vi.fn()];
  const submission = createSubmission({ status, submitter: { ...ana, slug: 'ana & co' } });
  renderInApp(<SubmissionCancelModal onClose={onClose} submission={submission} />, {
    apiClient,
    router: { navigate },
  });
  return { onClose, navigate };
}

test.each<{ status: SubmissionStatus; reason?: string; sent: [name: string, body: object]; says: string }>([
  { status: 'submitted', sent: [CANCEL, {}], says: 'Submission Canceled' },
  {
    status: 'submitted',
    reason: 'Sold.',
    sent: [CANCEL, { customMessage: 'Sold.' }],
    says: 'Submission Canceled',
  },
  { status: 'accepted', sent: [ASK, { body: 'Please cancel my submission' }], says: 'Request sent' },
  {
    status: 'accepted',
    reason: 'Sold.',
    sent: [ASK, { body: 'Please cancel my submission for the following reason:\n\nSold.' }],
    says: 'Request sent',
  },
])('$status, because of "$reason", sends $sent', async ({ status, reason, sent, says }) => {
  const told = vi.spyOn(feedback, 'showActionFeedback');
  const apiClient = new PretendApi().on(CANCEL, {}).on(ASK, {});
  const { onClose } = open(status, apiClient);
  if (reason) fireEvent.change(screen.getByPlaceholderText('Enter a reason'), { target: { value: reason } });
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));

  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(apiClient.requests.map(({ name, body }) => [name, body])).toEqual([sent]);
  expect(told).toHaveBeenCalledWith({ type: 'info', message: says });
});

test('a failure closes the form and offers to write to support', async () => {
  const { onClose, navigate } = open('submitted', new PretendApi());
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Contact Support' }));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith({
      routeName: 'contact',
      params: {
        subject: 'Problem requesting cancel for submission 77',
        path: '/submission?slug=ana%20%26%20co&submissionId=77',
      },
    }),
  );
});

test('what a colleague canceled a moment before is canceled', async () => {
  const told = vi.spyOn(feedback, 'showActionFeedback');
  const apiClient = new PretendApi()
    .on(CANCEL, new ApiError(undefined, { status: 'userError' }, { url: '' }))
    .on('GET /v2/submissions/77/detail', { submission: [createSubmission({ status: 'canceled' })] });
  const { onClose } = open('submitted', apiClient);
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(told).toHaveBeenCalledWith({ type: 'info', message: 'Submission Canceled' });
});

test('without a network nobody is sent to support', async () => {
  open('submitted', new PretendApi().on(CANCEL, new ApiError(undefined, undefined, { url: '' })));
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await screen.findByText(/check your connection/);
  expect(screen.queryByText('Contact Support')).toBeNull();
});

test('a reason that was not sent or did not arrive is there when the form opens again, until it has', async () => {
  setUnsentOwner(ana.id);
  const apiClient = new PretendApi();
  const getReason = () => screen.getByPlaceholderText<HTMLTextAreaElement>('Enter a reason').value;
  const submit = async (done: () => void) => {
    fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
    await waitFor(() => expect(done).toHaveBeenCalled());
    cleanup();
  };
  open('submitted', apiClient);
  fireEvent.change(screen.getByPlaceholderText('Enter a reason'), { target: { value: 'Sold.' } });
  cleanup();
  const first = open('submitted', apiClient);
  expect(getReason()).toBe('Sold.');
  await submit(first.onClose);

  apiClient.on(CANCEL, {});
  const second = open('submitted', apiClient);
  expect(getReason()).toBe('Sold.');
  await submit(second.onClose);
  open('submitted', apiClient);
  expect(getReason()).toBe('');
});
