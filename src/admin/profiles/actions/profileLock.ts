import { snakeCaseToTitleCase } from '@/core/texts/strings';
import type { Profile } from '@/domain/profile/profile';

/** Why a profile is locked, as the service writes it. */
export const ProfileLockReason = {
  Deleted: 'deleted',
  TemporaryAccountSuspension: 'temporary_account_suspension',
  UnderageNoReply: 'underage_no_reply',
  Spam: 'spam',
  EscortService: 'escort_service',
  OrgOpenedCreativeAccount: 'org_opened_creative_account',
  PermanentlyBanned: 'permanently_banned',
  OrgRebranded: 'org_rebranded',
  OrgClosed: 'org_closed',
} as const;
export type ProfileLockReason = (typeof ProfileLockReason)[keyof typeof ProfileLockReason];

/** What is chosen when nobody chooses. */
export const DEFAULT_LOCK_REASON = ProfileLockReason.Spam;

export interface ProfileLockChoices {
  readonly lockedReason: ProfileLockReason | null;
  /** Those who speak for the organisation, too. */
  readonly includeReps: boolean;
  /** The organisations that the person speaks for, too. */
  readonly includeManagedProfiles: boolean;
}

const listOptions = (reasons: readonly ProfileLockReason[]) =>
  reasons.map((value) => ({
    value,
    label: snakeCaseToTitleCase(value).replace(/^Org /, 'Organization '),
  }));

export const PERSON_LOCK_REASON_OPTIONS = listOptions([
  ProfileLockReason.TemporaryAccountSuspension,
  ProfileLockReason.UnderageNoReply,
  ProfileLockReason.Spam,
  ProfileLockReason.EscortService,
  ProfileLockReason.OrgOpenedCreativeAccount,
  ProfileLockReason.PermanentlyBanned,
]);

export const ORG_LOCK_REASON_OPTIONS = listOptions([
  ProfileLockReason.TemporaryAccountSuspension,
  ProfileLockReason.OrgRebranded,
  ProfileLockReason.OrgClosed,
  ProfileLockReason.PermanentlyBanned,
  ProfileLockReason.EscortService,
  ProfileLockReason.Spam,
]);

/** A profile from a list says it itself; a full one may leave it to the staff's record. */
export const isProfileLocked = ({ locked, admin }: Pick<Profile, 'locked' | 'admin'>): boolean =>
  locked ?? admin?.locked ?? false;
