import { sortProfileDupes } from '@/domain/profile/profileDupeApi';
import type { ProfileDupe } from '@/features/profile/profileDupe';

import { ana, createSession } from '../../../../test/members';
import { getVerificationMethods } from './verificationMethods';

const INSTAGRAM = 'https://www.instagram.com/ana';
const dupe = {
  profile: { ...ana, slug: 'second', instagramUrl: INSTAGRAM },
  reasonsCantBeMerged: [],
  confidenceScore: 1,
  loginMethods: { google: true, facebook: true },
} as unknown as ProfileDupe;
const ownership = ['ownershipVerificationRequired'];
const identity = ['missingIdentityVerification'];

test.each([
  { reasons: [], methods: undefined },
  { reasons: ['bothHavePaymentOnFile'], methods: undefined },
  { reasons: ownership, methods: ['email', 'facebook', 'google'] }, // only what the other one logs in with
  { reasons: ownership, linked: { googleAuthorized: true, facebookAuthorized: true }, methods: ['email'] },
  { reasons: [...identity, ...ownership], methods: ['email', 'facebook', 'google'] },
  { reasons: identity, methods: ['facebook', 'apple', 'google'] },
  {
    reasons: identity,
    contact: { instagram: INSTAGRAM },
    methods: ['facebook', 'apple', 'google', 'instagram'],
  },
  {
    reasons: identity,
    contact: { instagram: INSTAGRAM, instagramVerified: true },
    linked: { googleAuthorized: true, facebookAuthorized: true, appleAuthorized: true },
    methods: [],
  },
])(
  '$reasons asks a member with $linked and $contact for $methods',
  ({ reasons, linked, contact, methods }) => {
    const session = createSession();
    const viewer = { ...session, account: { ...session.account, ...linked }, detail: { contact } };
    const found = getVerificationMethods(viewer, [{ ...dupe, reasonsCantBeMerged: reasons }]);
    expect(found.get('second')).toEqual(methods);
  },
);

test('accounts come before what nobody claimed, then the surest, then the newest', () => {
  const create = (id: number, securityLevel: number, confidenceScore: number) =>
    ({ profile: { id, securityLevel }, confidenceScore }) as ProfileDupe;
  const dupes = [create(1, 0, 0.9), create(2, 30, 0.1), create(3, 0, 0.9), create(4, 0, 1)];
  expect(sortProfileDupes(dupes).map(({ profile }) => profile.id)).toEqual([2, 4, 3, 1]);
});
