import type { JobContract, JobContractChangeLog } from './jobContract';
import { isJobContractOfferHot } from './jobContractRules';
import { getJobContractBidHistory } from './jobPaymentHistory';
import type { JobPaymentInfo, JobPost } from './jobPost';

const pay = (major: number | null): JobPaymentInfo => ({
  isPaid: true,
  rateType: major === null ? 'negotiable' : 'fixed',
  currencyCode: 'USD',
  currencyMajorPart: major,
  currencyMinorPart: major && 0,
});
const post = { ...pay(90), openDate: 1 } as JobPost;

const step = (dateCreated: number, isApplicant: boolean, from?: number): JobContractChangeLog =>
  ({
    dateCreated,
    isApplicant,
    updatedValues: from === undefined ? {} : { currencyMajorPart: { oldValue: from, newValue: null } },
  }) as JobContractChangeLog;

test.each<{
  name: string;
  bid: number;
  changes: JobContractChangeLog[];
  history: [number, number, boolean][];
}>([
  {
    name: 'a note between two bids is none',
    bid: 120,
    changes: [step(2, true), step(3, true), step(4, false, 100)],
    history: [
      [120, 4, false],
      [100, 2, true],
    ],
  },
  {
    name: 'of two changes in one moment the later listed is the newer',
    bid: 120,
    changes: [step(2, true), step(5, true, 100), step(5, false, 110)],
    history: [
      [120, 5, false],
      [110, 5, true],
      [100, 2, true],
    ],
  },
  { name: 'a draft with a sum of its own', bid: 120, changes: [], history: [[120, 9, true]] },
  { name: 'a draft that asks for the budget', bid: 90, changes: [], history: [] },
])('$name', ({ bid, changes, history }) => {
  const contract = {
    ...pay(bid),
    status: 'draft',
    dateCreated: 9,
    changeLogs: changes,
  } as unknown as JobContract;
  const bids = getJobContractBidHistory(contract, post);
  expect(
    bids.map(({ paymentInfo, date, isApplicant }) => [paymentInfo.currencyMajorPart, date, isApplicant]),
  ).toEqual([...history, [90, 1, false]]);
});

test('an offer is hot when it is what the applicant last asked for', () => {
  const history = [
    { paymentInfo: pay(120), date: 3, isApplicant: false },
    { paymentInfo: pay(120), date: 2, isApplicant: true },
    { paymentInfo: pay(90), date: 1, isApplicant: false },
  ];
  expect(isJobContractOfferHot({ ...pay(120), status: 'offered_by_client' }, history)).toBe(true);
  expect(isJobContractOfferHot({ ...pay(110), status: 'offered_by_client' }, history)).toBe(false);
  expect(isJobContractOfferHot({ ...pay(120), status: 'proposed_by_applicant' }, history)).toBe(false);
});

test('a post may leave the sum open, but who applies without one asks for none', () => {
  const contract = { ...pay(null), changeLogs: [step(2, true)] } as unknown as JobContract;
  const bids = getJobContractBidHistory(contract, { ...pay(null), openDate: 1 });
  expect(bids.map(({ paymentInfo }) => paymentInfo.isPaid)).toEqual([false, true]);
});
