import { canProfileDupeBeMergedByUser } from './profileDupes';

test.each([
  { reasonsCantBeMerged: [], confidenceScore: 0.5, member: true, admin: false },
  { reasonsCantBeMerged: [], confidenceScore: 0.51, member: true, admin: true },
  { reasonsCantBeMerged: ['bothHaveSubscription'], confidenceScore: 1, member: true, admin: true },
  {
    reasonsCantBeMerged: ['bothHaveSubscription', 'locked'],
    confidenceScore: 1,
    member: false,
    admin: false,
  },
])(
  '$reasonsCantBeMerged at $confidenceScore: members join $member, staff $admin',
  ({ member, admin, ...dupe }) => {
    expect(canProfileDupeBeMergedByUser(dupe)).toBe(member);
    expect(canProfileDupeBeMergedByUser(dupe, true)).toBe(admin);
  },
);
