import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';

import { getJobContractBidOptions } from './getJobContractBidOptions';

const pay = (amount: number, changes: Partial<JobPaymentInfo> = {}): JobPaymentInfo => ({
  isPaid: true,
  rateType: 'hourly',
  currencyCode: 'USD',
  currencyMajorPart: Math.floor(amount),
  currencyMinorPart: Math.round((amount % 1) * 100),
  ...changes,
});
const unpaid = pay(0, { isPaid: false, rateType: null });
const negotiable = pay(0, { rateType: 'negotiable', currencyMajorPart: null, currencyMinorPart: null });

/** A contract with the given bids, the oldest first: the applicant's and the client's in turn. */
function negotiate(bids: readonly number[]): JobContract {
  const changeLogs = bids.map((bid, index) => {
    const [old, next] = [pay(bids[index - 1] ?? bid), pay(bid)];
    const change = (field: 'currencyMajorPart' | 'currencyMinorPart') => ({
      oldValue: old[field],
      newValue: next[field],
    });
    return {
      dateCreated: index + 1,
      isApplicant: index % 2 === 0,
      updatedValues: {
        currencyMajorPart: change('currencyMajorPart'),
        currencyMinorPart: change('currencyMinorPart'),
      },
    };
  });
  return { ...pay(bids.at(-1)!), status: 'proposed_by_applicant', changeLogs } as unknown as JobContract;
}
const draft = (payment: JobPaymentInfo) =>
  ({ ...payment, status: 'draft', changeLogs: [] }) as unknown as JobContract;

test.each<{
  name: string;
  post: JobPaymentInfo;
  contract: JobContract;
  isClient?: boolean;
  first: string;
  options: Record<string, number | null>;
}>([
  {
    name: 'a bid as posted',
    post: pay(50),
    contract: negotiate([50]),
    first: 'budget',
    options: { budget: 50, custom: 50 },
  },
  {
    name: 'an open budget',
    post: negotiable,
    contract: draft(negotiable),
    first: 'custom',
    options: { custom: null },
  },
  {
    name: 'unpaid work',
    post: unpaid,
    contract: draft(unpaid),
    first: 'budget',
    options: { budget: null, custom: null },
  },
  {
    name: 'a draft with its own price',
    post: pay(50),
    contract: draft(pay(60)),
    first: 'custom',
    options: { budget: 50, custom: 60 },
  },
  {
    name: 'an answer to the client',
    post: pay(70),
    contract: negotiate([90, 80, 100]),
    isClient: true,
    first: 'current',
    options: { budget: 70, current: 100, midpoint: 90, custom: 100 },
  },
  {
    name: 'the viewer’s own last bid',
    post: pay(70),
    contract: negotiate([90, 80, 100]),
    first: 'current',
    options: { budget: 70, current: 100, custom: 100 },
  },
  {
    name: 'halfway as posted',
    post: pay(90),
    contract: negotiate([90, 80, 100]),
    isClient: true,
    first: 'current',
    options: { budget: 90, current: 100, custom: 100 },
  },
  {
    name: 'halfway in cents',
    post: pay(5),
    contract: negotiate([12, 10.01, 11.98]),
    isClient: true,
    first: 'current',
    options: { budget: 5, current: 11.98, midpoint: 11, custom: 11.98 },
  },
  {
    name: 'no middle between a bid and a budget that names no sum',
    post: negotiable,
    contract: negotiate([100]),
    isClient: true,
    first: 'current',
    options: { current: 100, custom: 100 },
  },
  {
    name: 'no middle between dollars and euros',
    post: pay(70, { currencyCode: 'EUR' }),
    contract: negotiate([100]),
    isClient: true,
    first: 'current',
    options: { budget: 70, current: 100, custom: 100 },
  },
  {
    name: 'no middle between an hour and a day',
    post: pay(450, { rateType: 'daily' }),
    contract: negotiate([80]),
    isClient: true,
    first: 'current',
    options: { budget: 450, current: 80, custom: 80 },
  },
])('$name', ({ post, contract, isClient = false, first, options }) => {
  const [chosen, all] = getJobContractBidOptions({
    contract,
    jobPost: { ...post, openDate: 0 } as JobPost,
    isClient,
  });
  expect(chosen.type).toBe(first);
  const getAmount = ({ isPaid, currencyMajorPart, currencyMinorPart }: JobPaymentInfo) =>
    isPaid ? (currencyMajorPart! * 100 + currencyMinorPart!) / 100 : null;
  expect(Object.fromEntries(all.map(({ type, paymentInfo }) => [type, getAmount(paymentInfo)]))).toEqual(
    options,
  );
});
