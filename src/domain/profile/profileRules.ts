import { getDefaultManagedRep } from '@/core/session/managedProfiles';
import { isLoggedIn, type Session } from '@/core/session/session';
import {
  DeletedClaimedLevel,
  hasProBenefits,
  type OrganizationAccountType,
  type ProfileAccountType,
  profileAccountTypes,
  RejectedLevel,
} from '@/core/vocabulary/enums';

import { isRep } from './permissions';
import type { Profile, ProfileDetail, ProfileRep } from './profile';
import { isConvertedOrgTitlePlaceholder } from './profileNames';

type Reps = Pick<ProfileDetail, 'managedReps'>;
type Account = Pick<Profile, 'profileType' | 'organizationAccountType'>;
type LeveledAccount = Account & Pick<Profile, 'profileLevel'>;

/** The service's own organisation. */
export const PELGRA_PROFILE_NAME = 'Pelgra';
export const PELGRA_PROFILE_SLUG = 'pelgra';

export function isPelgraOrgProfile(profile: Pick<Profile, 'slug'>): boolean {
  return profile.slug === PELGRA_PROFILE_SLUG;
}

// Kinds of accounts

export const isPublisherProfile = (profile: Account): boolean => isOrgOfType(profile, 'publisher');
export const isAgencyProfile = (profile: Account): boolean => isOrgOfType(profile, 'agency');
export const isBrandProfile = (profile: Account): boolean => isOrgOfType(profile, 'brand');
export const isBusinessProfile = (profile: Account): boolean => isOrgOfType(profile, 'business');

export function isOrgWithProBenefits(profile: LeveledAccount): boolean {
  return isOrg(profile) && hasProBenefits(profile.profileLevel);
}

export function isBasicOrg(profile: LeveledAccount): boolean {
  return isOrg(profile) && !hasProBenefits(profile.profileLevel);
}

export function isBasicAgencyProfile(profile: LeveledAccount): boolean {
  return isAgencyProfile(profile) && isBasicOrg(profile);
}

export function isBasicNonPublisherOrgProfile(profile: LeveledAccount): boolean {
  return isBasicOrg(profile) && !isPublisherProfile(profile);
}

export function isPremiumNonPublisherOrgProfile(profile: LeveledAccount): boolean {
  return isOrg(profile) && !isPublisherProfile(profile) && profile.profileLevel === 'pro';
}

export function isPremiumAgencyProfile(profile: LeveledAccount): boolean {
  return isAgencyProfile(profile) && profile.profileLevel === 'pro';
}

export function parseProfileAccountType(value: unknown): ProfileAccountType | null {
  return profileAccountTypes.find((accountType) => accountType === value) ?? null;
}

export function parseOrgAccountType(value: unknown): OrganizationAccountType | null {
  const accountType = parseProfileAccountType(value);
  return accountType === 'creative' ? null : accountType;
}

// What a profile shows and may do

/** Whether a cover picture stands at the top of the profile. */
export function canProfileHaveHero(profile: LeveledAccount & Pick<Profile, 'slug' | 'blockStatus'>): boolean {
  return (
    isOrg(profile) &&
    !profile.blockStatus &&
    (profile.profileLevel !== 'basic' || isPelgraOrgProfile(profile))
  );
}

/** Publishers receive works and don't submit any. */
export function canProfileSubmit(profile: Account): boolean {
  return profile.profileType === 'creative' || (isOrg(profile) && !isPublisherProfile(profile));
}

export function isProfilePublic({ securityLevel, admin }: Pick<Profile, 'securityLevel' | 'admin'>): boolean {
  return securityLevel !== RejectedLevel && securityLevel !== DeletedClaimedLevel && !admin?.locked;
}

/** Their name stays beside what they did, but nobody finds or reaches them. */
export function hasLeftPelgra({ locked, deletedDate }: Pick<Profile, 'locked' | 'deletedDate'>): boolean {
  return Boolean(locked || deletedDate);
}

/** No message reaches who has left, and none goes across a block. */
export function isOutOfReach(recipient: Pick<Profile, 'blockStatus' | 'locked' | 'deletedDate'>): boolean {
  return Boolean(recipient.blockStatus) || hasLeftPelgra(recipient);
}

export function shouldShowProfileWork(
  profile: Pick<Profile, 'slug' | 'blockStatus'>,
  detail: ProfileDetail | null | undefined,
): boolean {
  return Boolean(detail) && !profile.blockStatus && !isPelgraOrgProfile(profile);
}

/** Models are hired and do not hire; everyone else is asked how often they do. */
export function shouldPromptForHiringPreferences(
  profile: Pick<Profile, 'defaultSpecialtyName'>,
  detail: Pick<ProfileDetail, 'hiringPreferences'>,
): boolean {
  return !detail.hiringPreferences?.hiringFrequency && profile.defaultSpecialtyName !== 'Model';
}

/** Cities of the United States end in their state's two letters. */
export function isMetricCity({ cityName }: Pick<Profile, 'cityName'>): boolean {
  return !cityName || !/, [A-Z]{2}$/.test(cityName);
}

// Whom a member acts for

export function isProfileOwner(profile: Pick<Profile, 'id'>, session: Session): boolean {
  return isLoggedIn(session) && (session.profile.id === profile.id || isRep(session, profile));
}

export function isOrgRep(session: Session, accountType: OrganizationAccountType): boolean {
  const reps = (isLoggedIn(session) && session.detail.managedReps) || [];
  return reps.some(({ managedProfile }) => isOrgOfType(managedProfile, accountType));
}

/** A person whose profile was an organisation's before people had their own. */
export function isProfileConvertedFromOrg({
  profile,
  detail,
}: {
  readonly profile: Pick<Profile, 'fullName' | 'contactName'>;
  readonly detail: Reps;
}): boolean {
  return (
    getDefaultManagedRep(detail) !== null &&
    (isConvertedOrgTitlePlaceholder(profile.fullName) || Boolean(profile.contactName))
  );
}

/** The people of an organisation in its own order; those without a position come last. */
export function sortReps<TRep extends Pick<ProfileRep, 'displayPosition'>>(reps: readonly TRep[]): TRep[] {
  const getPosition = ({ displayPosition }: TRep) => displayPosition || 99_999;
  return [...reps].sort((a, b) => getPosition(a) - getPosition(b));
}

function isOrg({ profileType }: Pick<Profile, 'profileType'>): boolean {
  return profileType === 'organization';
}

function isOrgOfType(profile: Account, accountType: OrganizationAccountType): boolean {
  return isOrg(profile) && profile.organizationAccountType === accountType;
}
