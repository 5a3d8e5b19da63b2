import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { JobContractStatusInfo } from '../status/JobContractStatusInfo';
import { useJobContractDetailState } from './useJobContractDetailState';

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Ode' };
const payment = {
  isPaid: true,
  rateType: 'daily',
  currencyCode: 'USD',
  currencyMajorPart: 300,
  currencyMinorPart: 0,
} as const;
const jobPost = {
  ...payment,
  slug: 'abc',
  status: 'open',
  openDate: 1,
  posterProfile: ana,
  maxAcceptedContracts: null,
} as JobPost;
const contract = {
  ...payment,
  id: 7,
  version: 3,
  status: 'proposed_by_applicant',
  clientStatus: 'undecided',
  moderationStatus: 'approved',
  applicantProfile: ben,
  changeLogs: [],
  initialMessage: 'Hello',
  attachments: [],
  dateApplicantLastMessaged: null,
} as unknown as JobContract;
const OFFER = 'POST /v2/job-contracts/7/offer-as-client';
const BID = 'POST /v2/job-contracts/7/update-as-client';
const SORT = 'POST /v2/job-contracts/7/update-client-status';

/** The client's page of a contract. Each refresh brings the next version, and the other side may change more. */
function Page({ changes }: { readonly changes?: Partial<JobContract> }) {
  const [version, setVersion] = useState(contract.version);
  const shown = { ...contract, version, ...changes };
  const { modalContent, ...state } = useJobContractDetailState({
    jobPost,
    contract: shown,
    onRefresh: () => setVersion((old) => old + 1),
  });
  return (
    <>
      <JobContractStatusInfo
        {...state}
        combinedChangeLogEntries={[]}
        contract={shown}
        hasUnseenConversation={false}
        jobPost={jobPost}
        showNote
        showRespondCta
      />
      {modalContent}
    </>
  );
}

const refusal = () => new ApiError(undefined, { status: 'userError' } as never, { url: '' });
const openPage = (api: PretendApi) => renderInApp(<Page />, { apiClient: api, session: createSession() });
const press = async (name: string) =>
  fireEvent.click((await screen.findAllByRole('button', { name })).at(-1)!);

test('after a refused offer the contract is read again, and the next try goes through', async () => {
  const api = new PretendApi().on(OFFER, refusal());
  openPage(api);
  await press('Respond');
  fireEvent.change(await screen.findByPlaceholderText('Say something (optional)'), {
    target: { value: '  ' },
  });
  await press('Offer Job');
  await screen.findByText('Unable to send offer. Please try again.');
  await press('OK');

  api.on(OFFER, {});
  await press('Offer Job');
  await waitFor(() => expect(screen.queryByText('Current Bid')).toBeNull());
  expect(api.received(OFFER)).toEqual([
    { expectedVersion: 3, changeLogNote: null },
    { expectedVersion: 4, changeLogNote: null },
  ]);
});

test('an offer that arrived without an answer is not sent again', async () => {
  const api = new PretendApi()
    .on(OFFER, new ApiError(undefined, undefined, { url: '' }, new Error('Connection reset')))
    .on('GET /v2/job-contracts/7', {
      jobContract: [{ ...contract, version: 4, changeLogs: [{ isApplicant: false }] }],
    });
  openPage(api);
  await press('Respond');
  await press('Offer Job');
  await press('OK');
  await press('Offer Job');
  await waitFor(() => expect(screen.queryByText('Current Bid')).toBeNull());
  expect(api.received(OFFER)).toHaveLength(1);
});

test('a note outlasts a new bid, which nobody accepts before they could read it', async () => {
  setUnsentOwner(ana.id);
  onTestFinished(() => dropAllUnsentOf(ana.id));
  const api = new PretendApi().on(OFFER, {});
  const page = openPage(api);
  const getNote = () => screen.findByPlaceholderText<HTMLTextAreaElement>('Say something (optional)');
  await press('Respond');
  fireEvent.change(await getNote(), { target: { value: 'Bring a coat.' } });

  page.rerender(<Page changes={{ version: 9, currencyMajorPart: 390 }} />);
  await screen.findByText('The bid has changed meanwhile. It is now USD $390/day.');
  const offer = screen.getByRole('button', { name: 'Offer Job' });
  fireEvent.click(offer);
  await waitFor(() => expect(offer.getAttribute('aria-disabled')).toBeNull(), { timeout: 3000 });
  expect(api.received(OFFER)).toEqual([]);

  await press('Close');
  await waitFor(() => expect(screen.queryByText('Current Bid')).toBeNull());
  await press('Respond');
  expect((await getNote()).value).toBe('Bring a coat.');
  await press('Offer Job');
  await waitFor(() =>
    expect(api.received(OFFER)).toEqual([{ expectedVersion: 9, changeLogNote: 'Bring a coat.' }]),
  );
  await waitFor(() => expect(screen.queryByText('Current Bid')).toBeNull());
  await press('Respond');
  expect((await getNote()).value).toBe('');
});

test.each<[string, Partial<JobContract>, RegExp]>([
  ['is withdrawn', { status: 'withdrawn_by_applicant' }, /^The applicant withdrew their proposal\.$/],
  [
    'comes from somebody who blocks the client',
    { applicantProfile: { ...ben, blockStatus: 'blockedByOther' } },
    /^You are blocked$/,
  ],
])('an application that %s meanwhile can no longer be answered, and says so', async (_, changes, news) => {
  const page = openPage(new PretendApi());
  await press('Respond');
  await screen.findByText('Current Bid');
  page.rerender(<Page changes={changes} />);
  await screen.findAllByText(news);
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(screen.getByRole('button', { name: 'Offer Job' }).getAttribute('aria-disabled')).toBe('true');
});

test('a sum of the member’s own stands there again when its sheet was closed', async () => {
  setUnsentOwner(ana.id);
  onTestFinished(() => dropAllUnsentOf(ana.id));
  openPage(new PretendApi());
  await press('Respond');
  await press('Negotiate Price');
  fireEvent.click(await screen.findByRole('radio', { name: 'Custom Bid' }));
  fireEvent.change(await screen.findByLabelText('Amount'), { target: { value: '350' } });
  await press('Close');
  await waitFor(() => expect(screen.queryByLabelText('Amount')).toBeNull());
  await press('Negotiate Price');
  expect((await screen.findByLabelText<HTMLInputElement>('Amount')).value).toBe('350');
});

test('an offer of unpaid work for a paid job is asked about, and the typed sum is what counts', async () => {
  const api = new PretendApi().on(BID, {});
  openPage(api);
  await press('Respond');
  await press('Negotiate Price');
  fireEvent.click(await screen.findByRole('radio', { name: 'Custom Bid' }));
  const amount = await screen.findByLabelText('Amount');
  fireEvent.change(amount, { target: { value: '' } });
  await press('Offer Job');
  await screen.findByText('Send offer for unpaid work?');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Send offer for unpaid work?')).toBeNull());
  expect(api.received(BID)).toEqual([]);

  fireEvent.change(amount, { target: { value: '1,250.5' } });
  fireEvent.click(screen.getByRole('radio', { name: /Your Budget/ }));
  fireEvent.click(screen.getByRole('radio', { name: 'Custom Bid' }));
  await press('Offer Job');
  await waitFor(() => expect(api.received(BID)).toHaveLength(1));
  expect(api.received(BID)[0]).toMatchObject({
    isPaid: true,
    currencyMajorPart: 1250,
    currencyMinorPart: 50,
    expectedVersion: 3,
  });
});

test('an archived application shows as such at once, and no longer when the service refuses', async () => {
  const api = new PretendApi().on(SORT, refusal());
  openPage(api);
  const isArchived = () => screen.getByRole('button', { name: 'Archive' }).getAttribute('aria-pressed');
  await press('Archive');
  expect(isArchived()).toBe('true');
  await screen.findByText('Unable to archive proposal. Please try again.');
  expect(isArchived()).toBe('false');
});
