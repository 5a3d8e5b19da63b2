export const notificationSettingsTexts = {
  pushSettings: 'Push',
  emailSettings: 'Email',
  personal: 'Personal',
  sendEmailNotifications: 'Send Email Notifications',
  sendPushNotifications: 'Send Push Notifications',
  pushSettingsOrgMessage:
    'Push notifications about {{orgName}} go to the people who manage it. Choose yours in your own settings.',
  notificationSettingsLink: 'My Notification Settings',

  // how often
  immediately: 'Immediately',
  onceADay: 'Daily',
  weekly: 'Weekly',
  never: 'Never',
  always: 'Always',
  noThanks: 'No Thanks',

  // what about
  workCommentNotifications: 'Comments on your photos',
  workLoveNotifications: 'Loves for your photos',
  workCommentMention: 'Mentions in comments',
  workCreditNotifications: 'Credits on photos',
  inboxMessageNotifications: 'Messages',
  suggestedCreditNotifications: 'Suggested credits',
  newFollowerNotifications: 'New followers and connections',
  marketingNotifications: 'News and tips from Pelgra',
  jobPostActivityNotificationSetting: 'Activity on your jobs and applications',
  jobsPostedByConnections: 'Jobs posted by your connections',
  submissionNotifications: 'Submissions',
  peopleYouMayKnow: 'People you may know',
  agencyRosterUpdates: 'Changes of your agency’s roster',
  newBusiness: 'New businesses',
  propPlusProfileReview: 'Pro Plus profiles to review',
  repProfileClaimed: 'Claimed profiles of representatives',
  businessProfileReview: 'Business profiles to review',
  premiumBusinessProfileReview: 'Premium business profiles to review',
  jobPostOpened: 'Opened jobs',
  jobPostReview: 'Jobs to review',
  jobContractReview: 'Job contracts to review',

  // the job digest
  jobsYouMayBeInterestedIn: 'Jobs You May be Interested In',
  everyThreeDays: 'Every 3 days',
  onePerDay: '1 per day',
  fourPerDay: '4 per day',
  alsoControlsPushNotificationFrequency: 'Also controls push notification frequency',
  alsoControlsEmailNotificationFrequency: 'Also controls email notification frequency',
} as const;
