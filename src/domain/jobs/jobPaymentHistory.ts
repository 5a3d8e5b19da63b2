import type { JobContract } from './jobContract';
import {
  getBidPaymentInfo,
  getJobPaymentInfo,
  jobPaymentInfoEquals,
  parseJobPaymentInfo,
} from './jobPaymentInfo';
import type { JobPaymentInfo, JobPost, UpdatedValues } from './jobPost';

export interface JobBidHistoryEntry {
  readonly paymentInfo: JobPaymentInfo;
  /** Null for the budget of a post that has not opened. */
  readonly date: number | null;
  /** False for the client's offers and for the post's budget. */
  readonly isApplicant: boolean;
}

const PAYMENT_FIELDS = [
  'isPaid',
  'rateType',
  'currencyCode',
  'currencyMajorPart',
  'currencyMinorPart',
] as const;

/** Every bid on a contract, the newest first; the post's budget is the last. */
export function getJobContractBidHistory(
  contract: Pick<JobContract, 'changeLogs' | 'status' | 'dateCreated'> & JobPaymentInfo,
  post: JobPaymentInfo & Pick<JobPost, 'openDate'>,
): JobBidHistoryEntry[] {
  const current = getJobPaymentInfo(contract);
  const budget = getJobPaymentInfo(post);
  const bids: JobBidHistoryEntry[] = readHistory(current, contract.changeLogs).map(
    ({ paymentInfo, change: { dateCreated: date, isApplicant } }) => ({
      paymentInfo: getBidPaymentInfo(paymentInfo),
      date,
      isApplicant,
    }),
  );
  const isUnsentBid =
    contract.changeLogs.length === 0 && contract.status === 'draft' && !jobPaymentInfoEquals(current, budget);
  if (isUnsentBid) bids.push({ paymentInfo: current, date: contract.dateCreated, isApplicant: true });
  return [...bids, { paymentInfo: budget, date: post.openDate, isApplicant: false }];
}

/** What a post has paid over time, the newest first. */
export function getJobPostPaymentHistory(post: JobPaymentInfo, changeLogs: readonly Change[]) {
  return readHistory(getJobPaymentInfo(post), changeLogs).map(({ paymentInfo, change }) => ({
    paymentInfo,
    date: change.dateCreated,
  }));
}

interface Change {
  readonly dateCreated: number;
  readonly updatedValues: UpdatedValues;
}

/** Walks back from the payment of today: each change tells what stood before it. */
function readHistory<TChange extends Change>(
  current: JobPaymentInfo,
  changeLogs: readonly TChange[],
): { readonly paymentInfo: JobPaymentInfo; readonly change: TChange }[] {
  // Changes come in the order in which they were made, so of two in the same moment the later listed is the newer.
  const changes = [...changeLogs].reverse().sort((a, b) => b.dateCreated - a.dateCreated);
  const history: { paymentInfo: JobPaymentInfo; change: TChange }[] = [];
  let after = current;

  for (const [index, change] of changes.entries()) {
    const changed = PAYMENT_FIELDS.filter((field) => change.updatedValues[field]);
    if (changed.length === 0 && index < changes.length - 1) continue;

    history.push({ paymentInfo: after, change });
    const oldValues = changed.map((field) => [field, change.updatedValues[field]?.oldValue]);
    after = parseJobPaymentInfo(Object.fromEntries(oldValues), after);
  }
  return history;
}
