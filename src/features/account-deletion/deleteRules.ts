import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import type { DeleteProfileInfo, ProfileDeleteInventory } from './supportRequest';

/** The steps in the order in which they can follow each other. */
export const deleteSteps = [
  'selectProfile',
  'close-publication',
  'reason',
  'submissions-confirm',
  'recent-claimed-profiles',
  'final-warning',
] as const;
export type DeleteStep = (typeof deleteSteps)[number];

/** The member alone, with all the businesses that they own, or one of these businesses. */
export type DeleteType = 'personalDelete' | 'orgOwnerDelete' | 'orgDelete';

/** These are sent as they stand. */
export const PersonalDeleteReasons = {
  Dupe: 'Created more than one account',
  Trouble: 'Trouble getting started',
  Privacy: 'Privacy concerns',
  NotCreativePro: 'Not a creative professional',
  Other: 'Something else',
} as const;
export const OrgDeleteReasons = {
  Dupe: PersonalDeleteReasons.Dupe,
  Trouble: PersonalDeleteReasons.Trouble,
  Other: PersonalDeleteReasons.Other,
} as const;

/** What goes with one profile. */
export interface ProfileLoss {
  readonly info: DeleteProfileInfo;
  readonly inventory: ProfileDeleteInventory;
}

/** What the steps know once the member has chosen a profile. */
export interface DeleteWizardInfo extends ProfileLoss {
  readonly deleteType: DeleteType;
  /** The businesses that go with their owner. */
  readonly orgsInfo: readonly ProfileLoss[];
}

export function getOwnedProfiles({ detail }: Pick<LoggedInSession, 'detail'>): Profile[] {
  return (detail.managedReps ?? []).flatMap((rep) => (rep.isOwner ? rep.managedProfile : []));
}

/** Businesses that go on without the member. */
export function getOtherTeams(session: LoggedInSession): Profile[] {
  const own = [session.profile, ...getOwnedProfiles(session)].map(({ slug }) => slug);
  const managed = (session.detail.managedReps ?? []).map(({ managedProfile }) => managedProfile);
  return managed.filter(({ slug }) => !own.includes(slug));
}

/** Nothing for a profile that isn't the member's to delete. */
export function getDeleteType(session: LoggedInSession, slug: string | null): DeleteType | null {
  const owned = getOwnedProfiles(session);
  if (slug === session.profile.slug) return owned.length > 0 ? 'orgOwnerDelete' : 'personalDelete';
  return owned.some((profile) => profile.slug === slug) ? 'orgDelete' : null;
}

/** An open magazine may close instead. */
export const canCloseInstead = ({ organizationAccountType, publisherAccountStatus }: Profile): boolean =>
  organizationAccountType === 'publisher' && publisherAccountStatus === 'open';

type RecentCount = 'recentUnreviewedSubmissionsCount' | 'recentUnpublishedSubmissionsCount';

/** Over all the profiles that go. */
export function countRecentSubmissions({ info, orgsInfo }: DeleteWizardInfo, name: RecentCount): number {
  return [info, ...orgsInfo.map((org) => org.info)].reduce((sum, one) => sum + one[name], 0);
}

/** The steps that only some need. */
const needs: { readonly [Step in DeleteStep]?: (wizard: DeleteWizardInfo) => boolean } = {
  'close-publication': ({ info, deleteType }) => deleteType === 'orgDelete' && canCloseInstead(info.profile),
  'submissions-confirm': (wizard) =>
    countRecentSubmissions(wizard, 'recentUnreviewedSubmissionsCount') > 0 ||
    countRecentSubmissions(wizard, 'recentUnpublishedSubmissionsCount') > 0,
  'recent-claimed-profiles': ({ info }) => info.recentClaimedProfiles.length > 0,
};

export const isDeleteStepNeeded = (step: DeleteStep, wizard: DeleteWizardInfo): boolean =>
  needs[step]?.(wizard) ?? true;

export function getNextDeleteStep(step: DeleteStep, wizard: DeleteWizardInfo): DeleteStep {
  const later = deleteSteps.slice(deleteSteps.indexOf(step) + 1);
  return later.find((next) => isDeleteStepNeeded(next, wizard)) ?? 'final-warning';
}
