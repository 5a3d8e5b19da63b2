import type { ProfileSupportRequestStatus, ProfileSupportRequestType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

/** Where a request to delete a profile came from. */
export const DeleteRequestSource = {
  Admin: 'addedByAdmin',
  DeleteWizard: 'deleteWizard',
  OrgSignup: 'orgSignup',
} as const;
export type DeleteRequestSource = (typeof DeleteRequestSource)[keyof typeof DeleteRequestSource];

/** A request about one profile, to delete it or to merge it, as whoever made it sees it. */
export interface ProfileSupportRequest {
  readonly id: number;
  readonly profile: Pick<Profile, 'id' | 'slug' | 'securityLevel'>;
  readonly requestStatus: ProfileSupportRequestStatus;
}

type Person = Pick<Profile, 'id' | 'slug' | 'fullName'>;

/** The same request, as staff see it. */
export interface AdminProfileSupportRequest {
  readonly id: number;
  readonly profile: Person;
  /** Null for what the service found out by itself. */
  readonly requester: Person | null;
  readonly requestType: ProfileSupportRequestType;
  /** One of ours, or a word that staff thought of. */
  readonly requestSource: string;
  readonly requestStatus: ProfileSupportRequestStatus;
  readonly reviewedBySupport: boolean;
  readonly dateCreated: number;
  readonly dateUpdated: number | null;
  readonly updatedBy: Person | null;
  /** When it was archived. */
  readonly dateDeleted: number | null;
}

/** What bears on deleting one profile. */
export interface DeleteProfileInfo {
  readonly profile: Profile;
  /** Otherwise it can only be cleared and locked. */
  readonly canBeDeleted: boolean;
  /** What a new request would begin with; "review_required" means that staff look at it first. */
  readonly expectedRequestStatus: ProfileSupportRequestStatus;
  readonly expectedRequestStatusReason: string | null;
  /** Profiles that were merged into this one lately. */
  readonly recentClaimedProfiles: readonly Profile[];
  readonly recentUnreviewedSubmissionsCount: number;
  readonly recentUnpublishedSubmissionsCount: number;
  readonly submittedSubmissionsCount: number;
  /** Leaves out those that were never finished. */
  readonly creditedSubmissionsCount: number;
  readonly isClaimedOrgAccount: boolean;
}

/** How much goes when a profile is deleted. */
export interface ProfileDeleteInventory {
  readonly deletedSubmissionsCount: number;
  readonly deletedCommentsCount: number;
  readonly deletedWorksCount: number;
  readonly deletedCreditsCount: number;
  readonly deletedEditorialsCount: number;
  readonly deletedPublicationsCount: number;
}

/** How much goes when a profile is cleared and locked, by names that end in "Count". */
export type ProfileClearOutInventory = Readonly<Record<string, number>>;
