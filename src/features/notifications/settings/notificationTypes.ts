import type { TextKey } from '@/core/texts/translations';

/** How often a kind of e-mail can come: at intervals, or simply or not at all. */
export type EmailControl = 'interval' | 'alwaysOrNoThanks' | 'immediatelyOrNever';

interface NotificationType {
  readonly type: string;
  readonly labelKey: TextKey;
  readonly emailControl?: EmailControl;
  /** Only our team gets these. */
  readonly isForStaff?: boolean;
}

/** In the order of the settings. */
const NOTIFICATION_TYPES: readonly NotificationType[] = [
  { type: 'comment', labelKey: 'workCommentNotifications' },
  { type: 'love', labelKey: 'workLoveNotifications' },
  { type: 'work_comment_mention', labelKey: 'workCommentMention' },
  { type: 'credit', labelKey: 'workCreditNotifications' },
  { type: 'message', labelKey: 'inboxMessageNotifications' },
  { type: 'suggested_credit', labelKey: 'suggestedCreditNotifications' },
  { type: 'follower', labelKey: 'newFollowerNotifications' },
  { type: 'marketing', labelKey: 'marketingNotifications', emailControl: 'alwaysOrNoThanks' },
  {
    type: 'job_post_activity',
    labelKey: 'jobPostActivityNotificationSetting',
    emailControl: 'immediatelyOrNever',
  },
  { type: 'connection_job_posts', labelKey: 'jobsPostedByConnections', emailControl: 'alwaysOrNoThanks' },
  { type: 'submission', labelKey: 'submissionNotifications', emailControl: 'alwaysOrNoThanks' },
  { type: 'people_you_may_know', labelKey: 'peopleYouMayKnow' },
  { type: 'agency_roster', labelKey: 'agencyRosterUpdates' },
  { type: 'new_business', labelKey: 'newBusiness' },
  { type: 'profile_review', labelKey: 'profileReview', isForStaff: true },
  { type: 'pro_plus_profile_review', labelKey: 'propPlusProfileReview', isForStaff: true },
  { type: 'rep_profile_claimed', labelKey: 'repProfileClaimed', isForStaff: true },
  { type: 'business_profile_review', labelKey: 'businessProfileReview', isForStaff: true },
  { type: 'premium_business_profile_review', labelKey: 'premiumBusinessProfileReview', isForStaff: true },
  { type: 'job_post_opened_admin', labelKey: 'jobPostOpened', isForStaff: true },
  { type: 'job_post_under_review_admin', labelKey: 'jobPostReview', isForStaff: true },
  { type: 'job_contract_under_review_admin', labelKey: 'jobContractReview', isForStaff: true },
];

interface Setting {
  readonly notificationType: string;
}

/** Null for one that this version of the app doesn't know. */
export const getNotificationType = ({ notificationType }: Setting): NotificationType | null =>
  NOTIFICATION_TYPES.find(({ type }) => type === notificationType) ?? null;

/** What the app doesn't know stands last. */
export function sortSettings<TSetting extends Setting>(settings: readonly TSetting[]): TSetting[] {
  const getPlace = ({ notificationType }: Setting) => {
    const place = NOTIFICATION_TYPES.findIndex(({ type }) => type === notificationType);
    return place < 0 ? NOTIFICATION_TYPES.length : place;
  };
  return [...settings].sort((a, b) => getPlace(a) - getPlace(b));
}
