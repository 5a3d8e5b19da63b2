import { isRecord } from '@/core/errors';
import type { JobContract } from '@/features/job-contracts/jobContract';
import type { Notification } from '@/features/notifications/notification';

import type { JobPost } from './jobPost';

/** What a notification of type "job_post_activity" tells, and the side that hears of it. */
export const JobActivityNotificationSubTypes = {
  // The client
  NewApplicant: 'new_applicant',
  ApplicantProposedChanges: 'applicant_proposed_changes',
  // Applicants
  ClientChangedPost: 'client_changed_post',
  ClientOfferedTerms: 'client_offered_terms',
  // The other one
  WithdrawnByApplicant: 'withdrawn_by_applicant',
  WithdrawnByClient: 'withdrawn_by_client',
  PostClosingSoonApplicant: 'post_closing_soon_applicant',
  PostClosingSoonClient: 'post_closing_soon_client',
  AcceptedByApplicant: 'accepted_by_applicant',
  // Applicants
  ApplicationsClosed: 'applications_closed',
  ApplicationsReopened: 'applications_reopened',
  PostCanceled: 'post_canceled',
  PostFilled: 'post_filled',
  UnfinishedDraftContractReminder: 'unfinished_draft_contract_reminder',
  /** To members who could still apply. */
  ApplicationsClosingSoonReminder: 'applications_closing_soon_reminder',
  PendingClientOfferReminder: 'pending_client_offer_reminder',
  // The client
  UnfinishedDraftPostReminder: 'unfinished_draft_post_reminder',
  JobPostTipsReminder: 'job_post_tips_reminder',
  JobPostDecisionDateReminder: 'job_post_decision_date_reminder',
  JobPostUnderReview: 'job_post_under_review',
  JobPostApproved: 'job_post_approved',
  JobPostRejected: 'job_post_rejected',
  JobPostRestricted: 'job_post_restricted',
  /** To the applicant, when our team turned the proposal down. */
  JobContractRejected: 'job_contract_rejected',
} as const;
export type JobActivityNotificationSubType =
  (typeof JobActivityNotificationSubTypes)[keyof typeof JobActivityNotificationSubTypes];

/** The post as notifications carry it. */
export type NotificationJobPost = Pick<
  JobPost,
  | 'jobType'
  | 'posterProfile'
  | 'specialtyName'
  | 'maxAcceptedContracts'
  | 'preferGender'
  | 'targetLocation'
  | 'slug'
>;

export interface NotificationJobContract extends Pick<JobContract, 'id'> {
  readonly jobPost: NotificationJobPost;
}

export function isNotificationJobPost(value: unknown): value is NotificationJobPost {
  return isRecord(value) && 'jobType' in value && 'posterProfile' in value;
}

export function isNotificationJobContract(value: unknown): value is NotificationJobContract {
  return isRecord(value) && 'id' in value && 'jobPost' in value;
}

export function getJobPostFromNotification({
  contentData,
}: Pick<Notification, 'contentData'>): NotificationJobPost | null {
  if (isNotificationJobPost(contentData)) return contentData;
  return isNotificationJobContract(contentData) ? contentData.jobPost : null;
}
