import { getOwn } from '@/core/store/keyedRecord';
import { type TextKey, t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Notification } from '@/features/notifications/notification';

import { getJobPostFromNotification } from './jobNotifications';
import { getJobPostTitle } from './jobPostTitle';

/** All that is told of jobs. */
const VERBS = {
  new_applicant: 'appliedToYourJobPost',
  applicant_proposed_changes: 'updatedJobPostApplication',
  client_changed_post: 'madeChangesToTheirJobPost',
  client_offered_terms: 'madeYouAnOffer',
  withdrawn_by_applicant: 'hasWithdrawnTheirProposal',
  withdrawn_by_client: 'hasWithdrawnTheirOffer',
  post_closing_soon_applicant: 'jobPostClosingSoon',
  post_closing_soon_client: 'jobPostClosingSoon',
  accepted_by_applicant: 'acceptedYourOffer',
  applications_closed: 'jobApplicationsClosed',
  applications_reopened: 'jobApplicationsReopened',
  post_canceled: 'hasCanceledTheirJobPost',
  post_filled: 'hasFilledTheirJobPost',
  unfinished_draft_contract_reminder: 'unfinishedDraftContractReminder',
  applications_closing_soon_reminder: 'applicationsClosingSoonReminder',
  pending_client_offer_reminder: 'pendingClientOfferReminder',
  unfinished_draft_post_reminder: 'unfinishedDraftPostReminder',
  job_post_tips_reminder: 'jobPostTipsReminder',
  job_post_decision_date_reminder: 'jobPostDecisionDateReminder',
  job_post_under_review: 'jobPostUnderReview',
  job_post_approved: 'jobPostApproved',
  job_post_rejected: 'jobPostRejected',
  job_post_restricted: 'jobPostRestricted',
  job_contract_rejected: 'jobContractRejected',
} as const satisfies Readonly<Record<string, TextKey>>;
export type JobActivityNotificationSubType = keyof typeof VERBS;

/** In place of those that name the client, where nobody knows who that is. */
const NAMELESS_VERBS: Readonly<Partial<Record<TextKey, TextKey>>> = {
  unfinishedDraftContractReminder: 'unfinishedApplicationReminder',
  applicationsClosingSoonReminder: 'jobPostClosesSoon',
  pendingClientOfferReminder: 'pendingOfferReminder',
};

/** What happened with a job; it follows the names of those who did it. */
export function getJobNotificationVerbText(
  notification: Pick<Notification, 'notificationSubType' | 'contentData'>,
  posterProfile: Pick<Profile, 'fullName'> | null = null,
): string {
  const verb = getOwn(VERBS, notification.notificationSubType ?? '');
  if (!verb) return '';

  const post = getJobPostFromNotification(notification);
  const posterProfileName = (posterProfile ?? post?.posterProfile)?.fullName;
  return t((!posterProfileName && NAMELESS_VERBS[verb]) || verb, {
    posterProfileName: posterProfileName ?? null,
    jobPostTitle: post ? `: ${getJobPostTitle(post)}` : '',
  });
}
