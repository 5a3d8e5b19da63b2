import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import type { JobPost, JobPostChangeLog, UpdatedValues } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';
import { PSEUDO_PELGRA_PROFILE } from '@/domain/profile/pseudoProfiles';

import { ana } from '../../../../test/members';
import { combineChangeLogEntries } from './combineChangeLogEntries';
import { getJobPostChangeLogEntryProps } from './jobPostChangeLogEntries';

const client: Profile = { ...ana, id: 1, slug: 'client' };
const model: Profile = { ...ana, id: 2, slug: 'model' };
const staff: Profile = { ...ana, id: 3, slug: 'staff', securityLevel: 35 };

const pay = (amount: number) =>
  ({
    isPaid: true,
    rateType: 'daily',
    currencyCode: 'USD',
    currencyMajorPart: amount,
    currencyMinorPart: 0,
  }) as const;
const jobPost = {
  ...pay(300),
  slug: 'post',
  jobType: 'editorial',
  posterProfile: client,
  openDate: 1,
} as JobPost;
const change = (oldValue: unknown, newValue: unknown) => ({ oldValue, newValue });

function readContract(
  changes: readonly (Partial<JobContractChangeLog> & { readonly updatedValues: UpdatedValues })[],
  {
    isClient = false,
    isSupport = false,
    postChanges = [] as JobPostChangeLog[],
    ...post
  }: Record<string, unknown> & {
    isClient?: boolean;
    isSupport?: boolean;
    postChanges?: JobPostChangeLog[];
  } = {},
) {
  const changeLogs = changes.map((log, index) => ({
    dateCreated: 100 + index,
    isApplicant: true,
    editor: log.isApplicant === false ? client : model,
    note: null,
    ...log,
  }));
  const contract = {
    ...pay(350),
    status: 'proposed_by_applicant',
    changeLogs,
    applicantProfile: model,
    initialMessage: 'Hello',
    dateCreated: 50,
    dateFinalized: null,
    dateClientLastViewed: null,
    dateApplicantLastViewed: 101,
  } as unknown as JobContract;
  return combineChangeLogEntries(
    { contract, jobPost: { ...jobPost, ...post }, isClient, isSupport },
    postChanges,
  ).reverse();
}

const PROPOSED = { updatedValues: { status: change('draft', 'proposed_by_applicant') } };

test('a negotiation reads as steps with their bids, and marks what the viewer missed', () => {
  const entries = readContract([
    PROPOSED,
    {
      isApplicant: false,
      note: 'As far as I can go',
      updatedValues: {
        status: change('proposed_by_applicant', 'offered_by_client'),
        currencyMajorPart: change(400, 320),
      },
    },
    {
      updatedValues: {
        status: change('offered_by_client', 'proposed_by_applicant'),
        currencyMajorPart: change(320, 350),
      },
    },
    { isApplicant: false, updatedValues: { status: change('proposed_by_applicant', 'offered_by_client') } },
  ]);

  expect(
    entries.map(({ summaryText, paymentInfo, note, isNew, forProfile }) => [
      forProfile.slug,
      summaryText,
      paymentInfo?.currencyMajorPart,
      note,
      isNew,
    ]),
  ).toEqual([
    ['model', 'Sent initial proposal', 400, 'Hello', false],
    ['client', 'Sent offer', 320, 'As far as I can go', false],
    ['model', 'Sent proposal', 350, null, false],
    ['client', 'Sent offer', 350, null, true],
  ]);
});

test.each<{
  updatedValues: UpdatedValues;
  isApplicant?: boolean;
  summary: string;
  rows?: UpdatedValues;
  jobType?: string;
}>([
  {
    updatedValues: { initialMessage: change('Hello', '') },
    summary: 'Changed proposal',
    rows: { 'Proposal Details': change('Hello', null) },
  },
  {
    updatedValues: { initialMessage: change('', 'Hi') },
    jobType: 'scouting',
    summary: 'Changed application',
    rows: { Introduction: change(null, 'Hi') },
  },
  {
    updatedValues: { attachmentIds: change([1, 2], [3]) },
    summary: 'Added 1 attachment, removed 2 attachments',
  },
  { updatedValues: { currencyMajorPart: change(300, 350) }, summary: 'Changed bid' },
  { updatedValues: {}, isApplicant: false, summary: 'Changed offer' },
  { updatedValues: { status: change('', 'withdrawn_by_client') }, summary: 'Withdrew offer' },
  { updatedValues: { moderationStatus: change('approved', 'rejected') }, summary: 'Rejected' },
])(
  '$updatedValues reads "$summary"',
  ({ updatedValues, isApplicant = true, summary, rows = {}, jobType }) => {
    const entries = readContract([PROPOSED, { isApplicant, updatedValues }], jobType ? { jobType } : {});
    expect(entries[1]).toMatchObject({ summaryText: summary, displayUpdatedValues: rows });
  },
);

test('only our team reads what it decided in between', () => {
  const decision = {
    editor: staff,
    isApplicant: false,
    updatedValues: { moderationStatus: change('', 'approved') },
  };
  expect(readContract([PROPOSED, decision])).toHaveLength(1);
  expect(readContract([PROPOSED, decision], { isSupport: true })[1]?.forProfile).toBe(PSEUDO_PELGRA_PROFILE);
});

const edit = (dateCreated: number, updatedValues: UpdatedValues): JobPostChangeLog => ({
  dateCreated,
  editor: client,
  note: null,
  updatedValues,
});

test('within a contract, what the post pays is one change among others', () => {
  const postChanges = [
    edit(10, { status: change('draft', 'open') }),
    edit(60, { currencyMajorPart: change(200, 250) }),
    edit(70, { currencyMajorPart: change(250, 300), maxAcceptedContracts: change(1, null) }),
  ];
  const entries = readContract([PROPOSED], { postChanges });
  expect(
    entries.slice(0, 2).map(({ paymentInfo, displayUpdatedValues }) => [paymentInfo, displayUpdatedValues]),
  ).toEqual([
    [null, { Compensation: change(null, 'USD $250/day') }],
    [
      null,
      { 'How many': change('one', 'more than one'), Compensation: change('USD $250/day', 'USD $300/day') },
    ],
  ]);
});

test('the history of a post keeps decisions between the client and our team', () => {
  const changeLogs = [
    edit(10, { status: change('draft', 'open'), moderationStatus: change('under_review', 'approved') }),
    edit(20, { moderationStatus: change('approved', 'restricted') }),
    edit(30, { requiredCountryCode: change('US', null) }),
  ];
  const read = (isClient: boolean) =>
    getJobPostChangeLogEntryProps({
      jobPost,
      changeLogs,
      minDate: null,
      maxDate: null,
      isClient,
      showModerationUpdates: isClient,
    }).map(({ summaryText, isPrivate, displayUpdatedValues }) => [
      summaryText,
      isPrivate,
      displayUpdatedValues,
    ]);

  const rejection = {
    ...edit(40, {
      status: change('open', 'canceled'),
      moderationStatus: change('restricted', 'rejected'),
    }),
    note: 'We don’t sell tickets to castings.',
  };
  const [reason, forOthers] = [true, false].map((isClient) =>
    getJobPostChangeLogEntryProps({
      jobPost,
      changeLogs: [rejection],
      minDate: null,
      maxDate: null,
      isClient,
      showModerationUpdates: isClient,
    }).map(({ note }) => note),
  );
  expect(reason).toEqual([rejection.note]);
  expect(forOthers).toEqual([null]);

  const country = ['Updated job post', false, { Country: change('US only', null) }];
  expect(read(false)).toEqual([['Opened job post', false, {}], country]);
  expect(read(true)).toEqual([['Opened job post', false, {}], ['Restricted job post', true, {}], country]);
});
