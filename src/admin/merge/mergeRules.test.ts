import { ana } from '../../../test/members';
import { getMergeVerdict, getSharedCollaborators, isMergeAllowed, isSwapNeeded } from './mergeRules';

test.each([
  [0.5, 'OK to merge'],
  [0.21, 'Merge with caution'],
  [0.2, 'Not recommended'],
])('a score of %d says: %s', (score, text) => expect(getMergeVerdict(score).text).toBe(text));

test.each([
  { reasons: [], mustStay: false, allowed: true, swap: false },
  { reasons: [], mustStay: true, allowed: false, swap: true },
  { reasons: ['claimedIntoUnclaimed'], mustStay: true, allowed: false, swap: true },
  { reasons: ['sameProfile'], mustStay: true, allowed: false, swap: false },
  { reasons: ['bothHavePaymentOnFile'], mustStay: false, allowed: false, swap: false },
])('$reasons, and the source must stay: $mustStay', ({ reasons, mustStay, allowed, swap }) => {
  const report = { reasonsCantBeMerged: reasons, mustBeDestinationToMerge: mustStay };
  expect([isMergeAllowed(report), isSwapNeeded(report)]).toEqual([allowed, swap]);
});

test('shared collaborators come in the order of the kept profile', () => {
  const of = (...ids: number[]) => ids.map((id) => ({ profile: { ...ana, id }, count: 1 }));
  expect(getSharedCollaborators(of(3, 1, 2), of(2, 3, 4)).map(({ id }) => id)).toEqual([3, 2]);
});
