import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { JobContract } from '@/domain/jobs/jobContract';

import { createJobPost } from '../../../../test/jobPosts';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import type { ProposalDraft } from './createProposalDraft';
import { useSendProposal } from './useSendProposal';

interface PageProps {
  readonly draft: Partial<ProposalDraft>;
  readonly onRefresh?: () => void;
}

function Page({ draft, onRefresh = () => {} }: PageProps) {
  const sending = useSendProposal({
    draft: draft as ProposalDraft,
    jobPost: createJobPost({ status: 'open' }),
    isPaid: true,
    onRefresh,
  });
  return (
    <>
      <button disabled={sending.isBusy} onClick={() => void sending.start()}>
        Send
      </button>
      <button onClick={() => void sending.saveForLater()}>Keep</button>
      {sending.isAsking ? <button onClick={() => void sending.agree()}>Agree</button> : null}
      {sending.isAsking ? <button onClick={sending.disagree}>Disagree</button> : null}
    </>
  );
}

test('whoever is there next hears nothing of what became of a proposal', async () => {
  const latest = createDelayedAnswer();
  const apiClient = new PretendApi().on('GET /v2/job-posts/roof', latest.answer);
  const send = vi.fn(() => Promise.reject(new Error('No connection')));
  renderInApp(<Page draft={{ send }} />, { apiClient });
  fireEvent.click(await screen.findByText('Send'));
  fireEvent.click(await screen.findByText('Agree'));
  await waitFor(() => expect(apiClient.requests).toHaveLength(1));
  apiClient.dropOpenRequests();
  latest.resolve({ jobPost: [createJobPost({ status: 'filled' })] });
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
});

test.each([
  { presses: ['Send', 'Agree'], status: 'notFound', reads: 'Proposal discarded' },
  { presses: ['Keep'], status: 'notFound', reads: 'Proposal discarded' },
  { presses: ['Keep'], status: 'userError', reads: 'Applications for this job post have closed' },
] as const)(
  'who presses $presses when a proposal has ended elsewhere reads "$reads"',
  async ({ presses, status, reads }) => {
    const refuse = () => Promise.reject(new ApiError(undefined, { status }, { url: '' }));
    const closed = { jobPost: [createJobPost({ status: 'filled' })] };
    const apiClient = new PretendApi().on('GET /v2/job-posts/roof', closed);
    renderInApp(<Page draft={{ send: refuse, save: refuse }} />, { apiClient });
    for (const name of presses) fireEvent.click(await screen.findByText(name));
    await screen.findByText(reads);
  },
);

test('who can’t save a proposal for later on a bad line reads so at once', async () => {
  const apiClient = new PretendApi().on('GET /v2/job-posts/roof', createDelayedAnswer().answer);
  const save = () => Promise.reject(new ApiError(undefined, undefined, { url: '' })); // no answer came
  renderInApp(<Page draft={{ save }} />, { apiClient });
  fireEvent.click(await screen.findByText('Keep'));
  await screen.findByText(/^Unable to save/);
});

test('a proposal that another device has sent is not called a draft', async () => {
  const onRefresh = vi.fn();
  const save = async () => ({ status: 'proposed_by_applicant' }) as JobContract;
  renderInApp(<Page draft={{ save }} onRefresh={onRefresh} />);
  fireEvent.click(await screen.findByText('Keep'));
  await waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
  expect(screen.queryByText('Draft saved')).toBeNull();
});

test.each([
  { stays: true, moves: 1 },
  { stays: false, moves: 0 },
])(
  'who saves for later is led to their applications, unless they went on: $moves',
  async ({ stays, moves }) => {
    const navigate = vi.fn();
    const isFocused = vi.fn(() => stays);
    const save = async () => ({ status: 'draft' }) as JobContract;
    renderInApp(<Page draft={{ save }} />, { router: { navigate, isFocused } });
    fireEvent.click(await screen.findByText('Keep'));
    await waitFor(() => expect(isFocused).toHaveBeenCalled());
    expect(navigate).toHaveBeenCalledTimes(moves);
  },
);

test('who changes their mind after a failed try can still send later', async () => {
  const send = vi.fn(() => Promise.reject(new Error('No connection')));
  renderInApp(<Page draft={{ send }} />);
  const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
  const isReady = () =>
    waitFor(() => expect(screen.getByText<HTMLButtonElement>('Send').disabled).toBe(false));

  await press('Send');
  await press('Agree');
  await screen.findByText('Unable to submit proposal. Please try again.');
  await press('OK');
  await isReady();
  await press('Send');
  await press('Disagree');
  await isReady();
  expect(send).toHaveBeenCalledTimes(1);
});
