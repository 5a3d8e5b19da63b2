import type { LoggedInSession } from '@/core/session/session';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';
import type { ProfileAdminNote } from '@/domain/profile/staffProfileApi';
import type { SubmissionStatusCounts } from '@/domain/submissions/submission';
import type { Credit } from '@/domain/works/work';
import type { Invite } from '@/features/network/invite';
import type { ProfileDupe } from '@/features/profile/profileDupe';

/** What the service tells staff of one profile. */
export interface AdminModeProfileAnswer {
  readonly session: InspectedSession;
  readonly emails: readonly ProfileEmail[];
  readonly reports: readonly ProfileReport[];
  /** The newest first. */
  readonly levelHistory: readonly LevelChange[];
  /** Who made the profile, where its member did not. */
  readonly addedBy: Profile | null;
  readonly invitesToProfile: readonly Invite[];
  readonly creditsBeforeSignup: readonly Credit[];
  readonly trackingSessions: readonly TrackingSession[];
}

/** The same with what other requests add to it. */
export interface AdminModeProfileInfo extends AdminModeProfileAnswer {
  readonly notes: readonly ProfileAdminNote[];
  /** Null when they can't be told. */
  readonly claimedProfiles: readonly Profile[] | null;
  /** Null when nobody asked for them, or they can't be told. */
  readonly potentialDuplicates: readonly ProfileDupe[] | null;
  /** Only people submit. */
  readonly submissionStats: SubmissionStats | null;
}

export interface AdminModeOrgProfileInfo extends AdminModeProfileInfo {
  /** Null until the figures are there. */
  readonly orgStats: OrgStats | null;
}

/** A profile that nobody has claimed need not have an account. */
type InspectedSession = Omit<LoggedInSession, 'account'> & Partial<Pick<LoggedInSession, 'account'>>;

export interface ProfileReport {
  readonly id: number;
  readonly dateReported: number;
  /** The reason that the reporter chose. */
  readonly reportType: string;
  readonly reportText?: string | null;
}

export interface LevelChange {
  readonly id: number;
  readonly securityLevel: number;
  readonly reason?: string | null;
  /** The name of who made the change. */
  readonly updatedBy: string;
  readonly updatedByProfileId: number;
  readonly dateCreated: number;
}

/** One visit before the member joined, with where it came from. */
export interface TrackingSession {
  readonly referringProfile?: Profile | null;
  readonly referrerDomain?: string | null;
}

/** In whole cents of a US dollar. */
export interface SubmissionPaymentAmounts {
  readonly totalAmountSpent: number;
  readonly totalAmountRefunded: number;
}

export interface SubmissionStats extends SubmissionPaymentAmounts {
  readonly submissionStatusCounts: SubmissionStatusCounts;
  readonly submissionsCreditedOnCount: number;
}

/** What came in this month and since the beginning; money in whole cents of a US dollar. */
export interface OrgStats {
  readonly mtdStatusCounts: SubmissionStatusCounts;
  readonly mtdSubmissionRevenue: number;
  readonly totalSubmissionRevenue: number;
}
