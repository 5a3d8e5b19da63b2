import {
  AdminLevel,
  ApprovedLevel,
  DeletedClaimedLevel,
  PendingLevel,
  UnclaimedLevel,
} from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { createCredit, createWork } from '../../../test/works';
import type { Credit } from './work';
import {
  aggregateCredits,
  getCreditedProfileInfo,
  getCreditedProfilesWithWork,
  getCreditsForDisplay,
  getDistinctCreditedProfileCount,
  isCreditedProfileEditable,
  sortCredits,
  lacksTeamCredits,
} from './workCredits';

const magazine: Partial<Profile> = {
  profileType: 'organization',
  organizationAccountType: 'publisher',
  securityLevel: ApprovedLevel,
};
const credit = (id: number, creditedProfile: Partial<Profile> = {}, more: Partial<Credit> = {}) =>
  createCredit({ id, creditedProfile: { id: id * 100, slug: `p${id}`, ...creditedProfile }, ...more });
const getIds = (credits: readonly Credit[]) => credits.map(({ id }) => id);

test.each<{ first: string; credits: [Credit, Credit] }>([
  {
    first: 'an approved person before a suggested publication',
    credits: [credit(9), credit(1, magazine, { status: 'suggested' })],
  },
  { first: 'a publication', credits: [credit(9, magazine), credit(1)] },
  {
    first: 'a member before somebody unclaimed',
    credits: [credit(9), credit(1, { securityLevel: UnclaimedLevel })],
  },
  {
    first: 'somebody unclaimed before a deleted account',
    credits: [
      credit(9, { securityLevel: UnclaimedLevel }),
      credit(1, { securityLevel: DeletedClaimedLevel }),
    ],
  },
  {
    first: 'a deleted account before staff',
    credits: [credit(9, { securityLevel: DeletedClaimedLevel }), credit(1, { securityLevel: AdminLevel })],
  },
  { first: 'the older credit', credits: [credit(1, { id: 9 }), credit(2, { id: 1 })] },
  {
    first: 'the older profile, before credits are saved',
    credits: [credit(0, { id: 1 }), credit(0, { id: 2 })],
  },
  {
    first: 'the earlier date, before profiles are saved',
    credits: [credit(0, { id: 0 }, { dateCreated: 5 }), credit(0, { id: 0 }, { dateCreated: 6 })],
  },
])('$first comes first', ({ credits }) => {
  const [first, second] = credits;
  expect(sortCredits([second, first])).toEqual([first, second]);
  expect(sortCredits([first, second])).toEqual([first, second]);
});

describe('credits for display', () => {
  const [own, agency, hidden] = [
    credit(2),
    credit(1, { profileType: 'organization', organizationAccountType: 'agency' }),
    credit(3, { privacyLevel: 'members_only' }),
  ];
  const suggested = credit(4, {}, { status: 'suggested' });
  const gone = credit(5, {}, { deletedDate: 1 });
  const workCredits = [own, hidden, suggested, gone];

  test('a visitor sees public profiles only, a member all that are approved', () => {
    const visitor = getCreditsForDisplay({ workCredits });
    expect([getIds(visitor.sortedCredits), getIds(visitor.nonPublicCredits)]).toEqual([[2], [3]]);
    const member = getCreditsForDisplay({ workCredits, viewerProfileId: 7 });
    expect([getIds(member.sortedCredits), getIds(member.nonPublicCredits)]).toEqual([[2, 3], []]);
    expect(
      getIds(getCreditsForDisplay({ workCredits, viewerProfileId: 7, includeSuggested: true }).sortedCredits),
    ).toEqual([2, 3, 4]);
  });

  test.each([
    { credits: [own, hidden], uploader: 300, poster: 3, others: [2] },
    { credits: [own, agency], uploader: 200, poster: 1, others: [2] }, // its own people upload for it
    { credits: [own, agency], uploader: undefined, poster: undefined, others: [1, 2] },
  ])('uploaded by $uploader: $poster posted it', ({ credits, uploader, poster, others }) => {
    const shown = getCreditsForDisplay({
      workCredits: credits,
      uploaderProfileId: uploader,
      viewerProfileId: 7,
    });
    expect([shown.opCredit?.id, getIds(shown.nonOpCredits)]).toEqual([poster, others]);
  });

  test('people in a block vanish, unless the viewer worked with them', () => {
    const paper = credit(6, { ...magazine, blockStatus: 'blockedByViewer' });
    const poster = credit(7, { blockStatus: 'blockedByOther' });
    const getShown = (viewerProfileId: number, ...more: Credit[]) =>
      getCreditsForDisplay({
        workCredits: [paper, poster, own, ...more],
        uploaderProfileId: 700,
        viewerProfileId,
        excludeBlocked: true,
      });

    const stranger = getShown(12);
    expect(stranger).toMatchObject({ publicationCredit: undefined, opCredit: null });
    expect(stranger.sortedCredits).toEqual([own]);
    expect(stranger.nonOpCredits).toEqual([own]);
    expect(stranger.nonPublicationCredits).toEqual([own]);
    expect(getIds(getShown(200).sortedCredits)).toEqual([6, 2, 7]);
    expect(getShown(400, suggested).sortedCredits).toEqual([own]);
  });
});

test('credits over several works join the roles of each person', () => {
  const works = [
    createWork({ credits: [createCredit({ copyrightHolder: true }), credit(2, {}, { deletedDate: 1 })] }),
    createWork({
      id: 2,
      credits: [credit(3), createCredit({ specialtyNames: ['Retoucher', 'Photographer'] })],
    }),
  ];
  expect(aggregateCredits(works)).toEqual([
    { creditedProfile: ana, specialtyNames: ['Photographer', 'Retoucher'], copyrightHolder: false },
    expect.objectContaining({ creditedProfile: expect.objectContaining({ slug: 'p3' }) }),
  ]);
  expect(getDistinctCreditedProfileCount(works)).toBe(3);
});

test.each<{ choice: Partial<Parameters<typeof getCreditedProfilesWithWork>[0]>; gives: string[] }>([
  { choice: {}, gives: ['ana in w1', 'p2 in w2', 'p3 in w3'] },
  { choice: { forProfileSlug: 'ana' }, gives: ['p2 in w1', 'p3 in w3'] },
  { choice: { specialtyName: 'Model' }, gives: ['p2 in w1'] },
  { choice: { excludeOrgsAndReps: true }, gives: ['ana in w1', 'p2 in w2'] },
  { choice: { excludePublishers: true }, gives: ['ana in w1', 'p2 in w2'] },
])('people met with $choice', ({ choice, gives }) => {
  const model = credit(2, { defaultSpecialtyName: 'Model' });
  const works = [
    createWork({ credits: [createCredit(), model] }),
    createWork({ id: 2, credits: [createCredit(), model, credit(4, { securityLevel: PendingLevel - 1 })] }),
    createWork({
      id: 3,
      credits: [createCredit(), credit(5, {}, { status: 'suggested' }), credit(3, magazine)],
    }),
  ];
  const met = getCreditedProfilesWithWork({ works, ...choice });
  expect(met.map(({ profile, works: [work] }) => `${profile.slug} in ${work.slug}`)).toEqual(gives);
});

test('what an editor may change of a credited profile', () => {
  const profile = { ...ana, agencies: [], instagramUrl: '@ana.prado' };
  expect(getCreditedProfileInfo(profile)).toEqual({
    fullName: 'Ana Prado',
    agencies: null,
    instagramUrl: '@ana.prado',
  });
  expect(getCreditedProfileInfo(profile, { normalizeInstagram: true }).instagramUrl).toMatch(
    /^https:\/\/.*instagram\.com\/ana\.prado/,
  );

  const unclaimed = { id: 5, securityLevel: UnclaimedLevel };
  expect([
    isCreditedProfileEditable(unclaimed, 7),
    isCreditedProfileEditable(ana, 7),
    isCreditedProfileEditable(ana, 8, 7),
    isCreditedProfileEditable(ana, 8),
  ]).toEqual([true, true, true, false]);
});

const alone = [createCredit()];
const team = [createCredit(), createCredit({ id: 2, deletedDate: 5 })];

test.each([
  { what: 'fashion by one person', works: [{ credits: alone, tags: ['nature', 'fashion'] }], asks: true },
  {
    what: 'a team on one of two',
    works: [
      { credits: alone, tags: ['fashion'] },
      { credits: team, tags: [] },
    ],
    asks: false,
  },
  {
    what: 'fashion, chosen as the main genre, by one person',
    works: [{ credits: alone, primaryCategory: 'fashion', tags: [] }],
    asks: true,
  },
  { what: 'nature', works: [{ credits: alone, tags: ['nature'] }], asks: false },
  { what: 'no genre of its own', works: [{ credits: alone, tags: ['global-feed'] }], asks: false },
])('whether $what lacks a team: $asks', ({ works, asks }) => {
  expect(lacksTeamCredits(works.map((work) => ({ primaryCategory: null, ...work })))).toBe(asks);
});
