import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { getCurrentLevelText, getLevelName } from './levelHistory';
import { getReferral, isPlainHost, type ReferralSources } from './referral';
import { getDecisionCounts } from './submissionCounts';

const NOOR = 90;

test.each([
  {
    securityLevel: 30,
    updatedByProfileId: ana.id,
    reason: 'approved by Noor',
    says: 'Approved (auto-approved)',
  },
  { securityLevel: 30, updatedByProfileId: NOOR, reason: 'approved by Noor', says: 'Approved (by Noor)' },
  { securityLevel: 15, updatedByProfileId: NOOR, reason: 'No own works', says: 'Rejected by: Noor' },
  { securityLevel: 20, updatedByProfileId: ana.id, reason: null, says: 'Submitted' },
  { securityLevel: 17, updatedByProfileId: ana.id, reason: null, says: 'Pending' },
  { securityLevel: 44, updatedByProfileId: NOOR, reason: null, says: 'Level 44' },
])('level $securityLevel with the reason "$reason" reads $says', ({ says, ...change }) => {
  expect(getCurrentLevelText({ id: 1, dateCreated: 0, updatedBy: 'Noor', ...change }, ana.id)).toBe(says);
});

test('a level that nobody knows has no name', () => {
  expect([18, 44].map(getLevelName)).toEqual(['Pending', null]);
});

const person = (slug: string): Profile => ({ ...ana, id: slug.length + 100, slug });
const invite = (sender: Profile, dateClaimed: number | null) => ({
  sender,
  recipients: [{ profile: ana, dateClaimed, managedReps: [] }],
});
const all: ReferralSources = {
  profile: ana,
  trackingSessions: [{ referringProfile: person('visit'), referrerDomain: 'vela.example' }],
  invitesToProfile: [invite(person('late'), null), invite(person('inviter'), 5)],
  creditsBeforeSignup: [{ suggestedByProfile: person('credit') }],
  addedBy: person('adder'),
};
const withoutFriend = { ...all, trackingSessions: [{ referrerDomain: 'vela.example' }] };

test.each([
  { what: 'whose link they followed', sources: all, label: 'referredBy', from: 'visit' },
  { what: 'whose invite they took', sources: withoutFriend, label: 'invitedBy', from: 'inviter' },
  {
    what: 'who credited them, when the invite was their own',
    sources: { ...withoutFriend, invitesToProfile: [invite(ana, 5)] },
    label: 'creditedBy',
    from: 'credit',
  },
  {
    what: 'who made the profile',
    sources: { ...withoutFriend, invitesToProfile: [], creditsBeforeSignup: [{}] },
    label: 'addedBy',
    from: 'adder',
  },
  {
    what: 'the site that they came from, when nobody else did it',
    sources: { ...withoutFriend, invitesToProfile: null, creditsBeforeSignup: null, addedBy: ana },
    label: 'referredFrom',
    from: 'vela.example',
  },
])('a member came through $what', ({ sources, label, from }) => {
  const referral = getReferral(sources);
  expect(referral?.label).toBe(label);
  expect(referral && 'profile' in referral ? referral.profile.slug : referral?.domain).toBe(from);
});

test('nobody knows how some came', () => expect(getReferral({ profile: ana, addedBy: ana })).toBeNull());

test('only the plain name of a site becomes a link', () => {
  const domains = ['vela.example', 'a-b.vela.example', 'pelgra.com@evil.test/login', 'evil.test/x', 'evil'];
  expect(domains.filter(isPlainHost)).toEqual(['vela.example', 'a-b.vela.example']);
});

test('a status is read without regard to case; what is open or has none counts as neither', () => {
  const counts = [
    { status: 'Accepted', count: 2 },
    { status: 'unfinished', count: 3 },
    { status: 'REJECTED', count: 1 },
    { status: 'canceled', count: 4 },
    { status: null, count: 1 },
  ];
  expect(getDecisionCounts(counts)).toEqual({ accepted: 2, rejected: 1, other: 8 });
});
