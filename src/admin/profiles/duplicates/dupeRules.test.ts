import type { ProfileDupe } from '@/features/profile/profileDupe';

import { ana } from '../../../../test/members';
import { formatProfileDupeReason, getMergeParams, getShownObstacles, toPercent, toPoints } from './dupeRules';

const UNCLAIMED = 'claimedIntoUnclaimed';
const createDupe = (mustBeDestinationToMerge: boolean, reasonsCantBeMerged: readonly string[]) =>
  ({ profile: { ...ana, slug: 'anna' }, mustBeDestinationToMerge, reasonsCantBeMerged }) as ProfileDupe;

test.each([
  { mustStay: true, reasons: [UNCLAIMED], shown: [], source: 'ana' },
  { mustStay: false, reasons: [UNCLAIMED], shown: [UNCLAIMED], source: 'anna' },
  { mustStay: true, reasons: [UNCLAIMED, 'locked'], shown: [UNCLAIMED, 'locked'], source: 'ana' },
])('with $reasons, $source goes into the other, and $shown shows', ({ mustStay, reasons, shown, source }) => {
  const dupe = createDupe(mustStay, reasons);
  expect(getShownObstacles(dupe)).toEqual(shown);
  expect(getMergeParams(ana, dupe)).toMatchObject({ sourceSlug: source });
});

test.each([
  ['Instagram + Location', 'Instagram + Location: https://instagram.com/ana'],
  ['Name + Location', 'Name + Location: Ana Prado + Lisbon, Portugal'],
  ['Name', 'Name: Ana Prado'],
])('a match by %s reads "%s"', (reason, line) => {
  expect(formatProfileDupeReason({ ...ana, instagramUrl: 'https://instagram.com/ana' }, reason)).toBe(line);
});

test.each([
  [0.871, '88%'],
  [0.07, '7%'], // 7.000000000000001 in floating point
  [1, '100%'],
])('%d is %s', (score, text) => expect(toPercent(score)).toBe(text));

test('half a point counts as one, also where the arithmetic falls short of it', () => {
  expect([0.145, 0.285, 0.144].map(toPoints)).toEqual([15, 29, 14]);
});
