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

interface LockReasonOption {
  readonly label: string;
  readonly value: ProfileLockReason;
}

export const PERSON_LOCK_REASON_OPTIONS: readonly LockReasonOption[] = [
  { label: 'Temporary Account Suspension', value: ProfileLockReason.TemporaryAccountSuspension },
  { label: 'Underage No Reply', value: ProfileLockReason.UnderageNoReply },
  { label: 'Spam', value: ProfileLockReason.Spam },
  { label: 'Escort Service', value: ProfileLockReason.EscortService },
  { label: 'Organization Opened Creative Account', value: ProfileLockReason.OrgOpenedCreativeAccount },
  { label: 'Permanently Banned', value: ProfileLockReason.PermanentlyBanned },
];

export const ORG_LOCK_REASON_OPTIONS: readonly LockReasonOption[] = [
  { label: 'Temporary Account Suspension', value: ProfileLockReason.TemporaryAccountSuspension },
  { label: 'Organization Rebranded', value: ProfileLockReason.OrgRebranded },
  { label: 'Organization Closed', value: ProfileLockReason.OrgClosed },
  { label: 'Permanently Banned', value: ProfileLockReason.PermanentlyBanned },
  { label: 'Escort Service', value: ProfileLockReason.EscortService },
  { label: 'Spam', value: ProfileLockReason.Spam },
];

/** A profile from a list says it itself; a full one may leave it to the staff's record. */
export const isProfileLocked = ({ locked, admin }: Pick<Profile, 'locked' | 'admin'>): boolean =>
  locked ?? admin?.locked ?? false;
