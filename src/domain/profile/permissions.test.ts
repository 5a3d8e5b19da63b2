import type { Credit, Work, WorkEditRight } from '@/domain/works/work';

import { ana, createSession } from '../../../test/members';
import {
  canDeleteWork,
  canEditWork,
  canMakeWorkPrivate,
  canViewPrivateWorkInfo,
  canViewProfileContent,
  getCreditForProfile,
  isRep,
  isStaffAdmin,
} from './permissions';

const org = { ...ana, id: 20, slug: 'vela' };
const member = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: org, title: 'Editor' }] },
};

const credit = (changes: Partial<Credit> = {}) =>
  ({ status: 'approved', creditedProfile: ana, canEditWork: true, deletedDate: null, ...changes }) as Credit;
const lock = (id: number) => ({ profile: { id }, overrideCredits: true }) as WorkEditRight;
const createWork = (changes: Partial<Work>) =>
  ({ credits: [], editRights: [], uploaderProfileId: 99, isPrivate: false, ...changes }) as unknown as Work;

test.each([
  { name: 'a stranger', work: {}, edits: false },
  { name: 'an approved credit that may edit', work: { credits: [credit()] }, edits: true },
  { name: 'a suggested credit', work: { credits: [credit({ status: 'suggested' })] }, edits: false },
  { name: 'a deleted credit', work: { credits: [credit({ deletedDate: 1 })] }, edits: false },
  {
    name: 'the credit of the uploader',
    work: { credits: [credit({ canEditWork: false })], uploaderProfileId: 7 },
    edits: true,
  },
  {
    name: "a represented profile's credit",
    work: { credits: [credit({ creditedProfile: org })] },
    edits: true,
  },
  { name: 'a credit under a lock', work: { credits: [credit()], editRights: [lock(50)] }, edits: false },
  { name: 'a lock of the represented profile', work: { editRights: [lock(20)] }, edits: true },
])('$name edits the work: $edits', ({ work, edits }) => {
  expect(canEditWork(member, createWork(work))).toBe(edits);
});

test('locks and the rank of reviewers can be left out of account', () => {
  const locked = createWork({ credits: [credit()], editRights: [lock(50)] });
  expect(canEditWork(member, locked, { ignoreLocks: true })).toBe(true);
  const reviewer = createSession({ securityLevel: 40 });
  expect(canEditWork(reviewer, createWork({}))).toBe(true);
  expect(canEditWork(reviewer, createWork({}), { excludeAdmins: true })).toBe(false);
});

test('staff see and hide the works of others one level after another', () => {
  const rights = [30, 35, 37, 40].map((securityLevel) => {
    const session = createSession({ securityLevel });
    const work = createWork({});
    return [
      isStaffAdmin(session),
      canMakeWorkPrivate(session, work),
      canViewPrivateWorkInfo(session, work),
      canDeleteWork(session, work),
    ];
  });
  expect(rights).toEqual([
    [false, false, false, false],
    [true, false, false, false],
    [true, true, true, false],
    [true, true, true, true],
  ]);
});

test('whoever represents a magazine may delete what was posted in its name', () => {
  const credits = [credit({ creditedProfile: org }), credit({ creditedProfile: { ...ana, id: 8 } })];
  expect(canDeleteWork(member, createWork({ credits, uploaderProfileId: org.id }))).toBe(true);
  expect(canDeleteWork(member, createWork({ credits, uploaderProfileId: 8 }))).toBe(false);
});

test('the only one credited may delete a work, until anybody else is credited', () => {
  expect(canDeleteWork(member, createWork({ credits: [credit()] }))).toBe(true);
  const other = credit({ status: 'suggested', creditedProfile: org });
  expect(canDeleteWork(member, createWork({ credits: [credit(), other] }))).toBe(false);
});

test.each([
  { profile: { privacyLevel: 'public' }, visitor: true, member: true },
  { profile: { privacyLevel: 'members_only' }, visitor: false, member: true },
  { profile: { privacyLevel: 'connections_only' }, visitor: false, member: false },
  { profile: { privacyLevel: 'connections_only', detail: { connected: true } }, visitor: true, member: true },
  { profile: { privacyLevel: 'public', securityLevel: 15 }, visitor: false, member: false },
] as const)(
  'a profile with $profile shows to visitors: $visitor, to members: $member',
  ({ profile, ...seen }) => {
    const viewer = { isOwner: false, profile: { ...ana, ...profile }, followed: null, followedBack: null };
    expect(canViewProfileContent({ ...viewer, viewerSession: {} })).toBe(seen.visitor);
    expect(canViewProfileContent({ ...viewer, viewerSession: createSession({ id: 8 }) })).toBe(seen.member);
  },
);

test('a visitor represents nobody, and a credit is found by its state', () => {
  expect([isRep({}, org), isRep(member, org)]).toEqual([false, true]);
  const credits = [credit({ status: 'suggested' }), credit({ deletedDate: 1 })];
  expect(getCreditForProfile(credits, 7)).toBeNull();
  expect(getCreditForProfile(credits, 7, { status: null })).toBe(credits[0]);
  expect(getCreditForProfile(credits, 7, { includeDeleted: true })).toBe(credits[1]);
});
