import { distinctBy } from '@/core/lists';
import {
  AdminLevel,
  ApprovedLevel,
  DeletedClaimedLevel,
  PendingLevel,
  ReviewerLevel,
  StaffLevel,
  SupportLevel,
  UnclaimedLevel,
} from '@/core/vocabulary/enums';
import { isGlobalContentCategory, shouldGenreHaveCredits } from '@/core/vocabulary/genres';
import { normalizeInstagram } from '@/domain/links/contactLinks';
import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import {
  AGENCY_SPECIALTY,
  BUSINESS_SPECIALTY,
  PUBLICATION_EDITOR_SPECIALTIES,
  PUBLICATION_EDITOR_SPECIALTY,
  PUBLICATION_SPECIALTY,
} from '@/domain/specialties/specialties';

import type { Credit, Work } from './work';
import { getWorkGenres } from './workGenres';

/** Who holds the copyright is always said on purpose. */
export const DEFAULT_COPYRIGHT_HOLDER = false;

const ORG_AND_REP_SPECIALTY_NAMES: readonly string[] = [
  PUBLICATION_SPECIALTY,
  AGENCY_SPECIALTY,
  BUSINESS_SPECIALTY,
  'Photo Editor',
  ...PUBLICATION_EDITOR_SPECIALTIES,
];

export interface CreditsForDisplay {
  readonly sortedCredits: readonly Credit[];
  /** Left out for a visitor, who only sees public profiles. */
  readonly nonPublicCredits: readonly Credit[];
  readonly publicationCredit: Credit | undefined;
  readonly nonPublicationCredits: readonly Credit[];
  /** The original poster. */
  readonly opCredit: Credit | null;
  readonly nonOpCredits: readonly Credit[];
}

export type AggregatedCredit = Pick<Credit, 'creditedProfile' | 'specialtyNames' | 'copyrightHolder'>;

export type EditableCreditInfo = Pick<Credit, 'specialtyNames' | 'copyrightHolder' | 'coord'>;

export interface CreditedProfileInfo {
  readonly fullName: string;
  readonly agencies: readonly Profile[] | null;
  readonly instagramUrl: string | null;
}

export const isPublication = isPublisherProfile;

export function isPublicationCredit(credit: Credit): boolean {
  const { creditedProfile, status } = credit;
  return (
    isPublication(creditedProfile) && creditedProfile.securityLevel >= ApprovedLevel && status === 'approved'
  );
}

export function isPublicationEditor(profile: Profile): boolean {
  return profile.defaultSpecialtyName === PUBLICATION_EDITOR_SPECIALTY && profile.profileType === 'creative';
}

export function getPublicationCredit(credits: readonly Credit[]): Credit | undefined {
  return credits.find(isPublicationCredit);
}

/** Members come first, then people nobody has claimed yet, deleted accounts and staff. */
function getSecurityRank(level: number): number {
  if (level === UnclaimedLevel) return 2;
  if (level === DeletedClaimedLevel) return 3;
  return [StaffLevel, SupportLevel, ReviewerLevel, AdminLevel].includes(level) ? 4 : 1;
}

function compareCredits(a: Credit, b: Credit): number {
  const first = (isA: boolean, isB: boolean) => Number(isB) - Number(isA);
  return (
    first(a.status === 'approved', b.status === 'approved') ||
    first(isPublication(a.creditedProfile), isPublication(b.creditedProfile)) ||
    getSecurityRank(a.creditedProfile.securityLevel) - getSecurityRank(b.creditedProfile.securityLevel) ||
    (a.id && b.id ? a.id - b.id : 0) ||
    (a.creditedProfile.id && b.creditedProfile.id ? a.creditedProfile.id - b.creditedProfile.id : 0) ||
    (a.dateCreated && b.dateCreated
      ? a.dateCreated - b.dateCreated
      : first(Boolean(a.dateCreated), Boolean(b.dateCreated)))
  );
}

/** The one order in which credits are shown. */
export function sortCredits(credits: readonly Credit[]): Credit[] {
  return [...credits].sort(compareCredits);
}

interface CreditsForDisplayParams {
  readonly workCredits: readonly Credit[];
  readonly uploaderProfileId?: number | null;
  readonly includeSuggested?: boolean;
  /** Absent for a visitor. */
  readonly viewerProfileId?: number | null;
  readonly excludeBlocked?: boolean;
}

export function getCreditsForDisplay(params: CreditsForDisplayParams): CreditsForDisplay {
  const { workCredits, uploaderProfileId, includeSuggested, viewerProfileId, excludeBlocked } = params;
  const current = workCredits.filter(
    (credit) => !credit.deletedDate && (includeSuggested || credit.status === 'approved'),
  );
  const isVisible = (credit: Credit) =>
    Boolean(viewerProfileId) || credit.creditedProfile.privacyLevel === 'public';
  const shown = current.filter(isVisible);

  const hidesBlocked =
    excludeBlocked && !(viewerProfileId && getCreditForProfile(workCredits, viewerProfileId));
  const isAllowed = (credit: Credit) => !hidesBlocked || !credit.creditedProfile.blockStatus;

  const sorted = sortCredits(shown);
  const opCredit =
    findOrganizationPoster(shown, uploaderProfileId) ??
    sorted.find((credit) => credit.creditedProfile.id === uploaderProfileId);
  const publicationCredit = getPublicationCredit(sorted);
  const allowed = sorted.filter(isAllowed);

  return {
    sortedCredits: allowed,
    nonPublicCredits: current.filter((credit) => !isVisible(credit) && isAllowed(credit)),
    publicationCredit: publicationCredit && isAllowed(publicationCredit) ? publicationCredit : undefined,
    nonPublicationCredits: allowed.filter((credit) => credit !== publicationCredit),
    opCredit: opCredit && isAllowed(opCredit) ? opCredit : null,
    nonOpCredits: allowed.filter((credit) => credit !== opCredit),
  };
}

/** An organisation credited first posted the work, whoever of its team uploaded it. */
function findOrganizationPoster(credits: readonly Credit[], uploaderProfileId: number | null | undefined) {
  if (!uploaderProfileId || credits.length === 0) return undefined;
  const first = credits.reduce((earliest, credit) => (credit.id < earliest.id ? credit : earliest));
  return first.creditedProfile.profileType === 'organization' ? first : undefined;
}

/** Everyone credited on several works, each with all their roles. */
export function aggregateCredits(works: readonly Pick<Work, 'credits'>[]): AggregatedCredit[] {
  const byProfileId = new Map<number, AggregatedCredit>();
  for (const credit of works.flatMap((work) => sortCredits(work.credits))) {
    if (credit.deletedDate || credit.status !== 'approved') continue;
    const { creditedProfile, specialtyNames, copyrightHolder } = credit;
    const known = byProfileId.get(creditedProfile.id);
    byProfileId.set(creditedProfile.id, {
      creditedProfile: known?.creditedProfile ?? creditedProfile,
      specialtyNames: [...new Set([...(known?.specialtyNames ?? []), ...specialtyNames])],
      copyrightHolder: (known?.copyrightHolder ?? true) && copyrightHolder,
    });
  }
  return [...byProfileId.values()];
}

interface CreditedProfilesParams {
  readonly forProfileSlug?: string;
  readonly works: readonly Work[];
  readonly specialtyName?: string;
  readonly excludeOrgsAndReps?: boolean;
  readonly excludePublishers?: boolean;
}

/** The people met over some works, each with one work that no other of them is shown with. */
export function getCreditedProfilesWithWork(
  params: CreditedProfilesParams,
): { profile: Profile; works: [Work] }[] {
  const taken = new Set<number>();
  return distinctBy(params.works, (work) => work.slug).flatMap(
    (work): { profile: Profile; works: [Work] }[] => {
      const credit = work.credits.find(
        (candidate) =>
          !taken.has(candidate.creditedProfile.id) &&
          candidate.status === 'approved' &&
          !candidate.deletedDate &&
          isWantedProfile(candidate.creditedProfile, params),
      );
      if (!credit) return [];
      taken.add(credit.creditedProfile.id);
      return [{ profile: credit.creditedProfile, works: [work] }];
    },
  );
}

function isWantedProfile(profile: Profile, params: CreditedProfilesParams): boolean {
  const { forProfileSlug, specialtyName, excludeOrgsAndReps, excludePublishers } = params;
  const creative = profile.profileType === 'creative';
  if (profile.securityLevel < PendingLevel || profile.slug === forProfileSlug) return false;
  if (specialtyName && specialtyName !== profile.defaultSpecialtyName) return false;
  if (
    excludeOrgsAndReps &&
    (!creative || ORG_AND_REP_SPECIALTY_NAMES.includes(profile.defaultSpecialtyName))
  ) {
    return false;
  }
  const publishes = !profile.organizationAccountType || profile.organizationAccountType === 'publisher';
  const edits = PUBLICATION_EDITOR_SPECIALTIES.includes(profile.defaultSpecialtyName);
  return !(excludePublishers && publishes && (!creative || edits));
}

export function getDistinctCreditedProfileCount(works: readonly Work[]): number {
  return new Set(works.flatMap((work) => work.credits.map((credit) => credit.creditedProfile.id))).size;
}

export function getEditableCreditInfo(credit: EditableCreditInfo): EditableCreditInfo {
  const { specialtyNames, copyrightHolder, coord } = credit;
  return { specialtyNames, copyrightHolder, coord };
}

export function getCreditedProfileInfo(
  profile: Pick<Profile, 'fullName' | 'agencies' | 'instagramUrl'>,
  options: { readonly normalizeInstagram?: boolean } = {},
): CreditedProfileInfo {
  const instagramUrl = profile.instagramUrl || null;
  return {
    fullName: profile.fullName,
    agencies: profile.agencies?.length ? profile.agencies : null,
    instagramUrl:
      instagramUrl && options.normalizeInstagram ? normalizeInstagram(instagramUrl) : instagramUrl,
  };
}

export function isCreditedProfileEditable(
  profile: Pick<Profile, 'id' | 'securityLevel'>,
  memberProfileId: number,
  actingForProfileId?: number | null,
): boolean {
  return (
    profile.securityLevel === UnclaimedLevel ||
    profile.id === memberProfileId ||
    profile.id === actingForProfileId
  );
}

/** Whether works of a kind that takes a team name nobody but one person. */
export function lacksTeamCredits(
  works: readonly Pick<Work, 'credits' | 'primaryCategory' | 'tags'>[],
): boolean {
  const genres = works.flatMap(getWorkGenres).filter((slug) => !isGlobalContentCategory(slug));
  return works.every(({ credits }) => credits.length === 1) && genres.some(shouldGenreHaveCredits);
}
