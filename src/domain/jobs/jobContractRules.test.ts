import type { JobContract, JobContractChangeLog } from './jobContract';
import { getLatestValidChangeLogItem } from './jobContractRules';

const decide = (newValue: JobContract['moderationStatus']) =>
  ({
    updatedValues: { moderationStatus: { oldValue: null, newValue } },
  }) as unknown as JobContractChangeLog;
const bid = { updatedValues: {} } as JobContractChangeLog;

test.each([
  { decisions: ['rejected'], shows: 'rejected' },
  { decisions: ['rejected', 'under_review'], shows: null },
  { decisions: ['rejected', 'approved'], shows: null },
  { decisions: ['under_review', 'rejected'], shows: 'rejected' },
] as const)('after a bid and $decisions, members see the decision $shows', ({ decisions, shows }) => {
  const latest = getLatestValidChangeLogItem({
    changeLogs: [bid, ...decisions.map(decide)],
    moderationStatus: decisions.at(-1)!,
  });
  expect(latest).toEqual(shows ? decide(shows) : bid);
});
