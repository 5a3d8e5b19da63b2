import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

import { createSession } from '../../../test/members';
import { getPostJobGate, isCityRestricted } from './postJobGate';

const account = createSession();
const minor = { ...account, account: { email: '', over18: false } };
const drafts = [{} as JobPost];

test.each([
  { visit: { drafts: null }, gate: 'loading' },
  { visit: { drafts: null, skippedDrafts: true }, gate: null },
  { visit: { drafts }, gate: 'drafts' },
  { visit: { drafts, skippedDrafts: true, isCityRestricted: true }, gate: 'city' },
  { visit: { drafts, jobPostSlug: 'a', isCityRestricted: true }, gate: null }, // a post passes both
  { visit: { isCityRestricted: true, skippedCityRestriction: true }, gate: null },
  { visit: { account: null, jobPostSlug: 'a' }, gate: 'poster' },
  { visit: { account: createSession({ securityLevel: 15 }), jobPostSlug: 'a' }, gate: 'rejected' },
  { visit: { account: minor, jobPostSlug: 'a' }, gate: 'under18' },
  { visit: { step: 'jobType' }, gate: 'missingPost' },
  { visit: { step: 'jobType', jobPostSlug: 'a', isPostMissing: true }, gate: 'missingPost' },
  { visit: { step: 'selectSpecialty', jobPostSlug: 'a', isPostMissing: true }, gate: null },
  { visit: { step: 'selectSpecialty', jobPostSlug: 'a', isPostDeleted: true }, gate: 'deletedPost' },
] as const)('$visit stands before: $gate', ({ visit, gate }) => {
  const plain = {
    step: 'selectSpecialty',
    jobPostSlug: null,
    isPostMissing: false,
    isPostDeleted: false,
    drafts: [],
    skippedDrafts: false,
    isCityRestricted: false,
    skippedCityRestriction: false,
    account,
  } as const;
  expect(getPostJobGate({ ...plain, ...visit })).toBe(gate);
});

test('one profile outside the open cities is enough for the notice', () => {
  const home = createSession({ cityName: 'Los Angeles, CA' });
  const manages = (cityName: string) => ({
    ...home,
    detail: { managedReps: [{ managedProfile: { cityName } as Profile }] as never },
  });
  expect([home, manages('Los Angeles, CA'), manages('Paris, France')].map(isCityRestricted)).toEqual([
    false,
    false,
    true,
  ]);
});
