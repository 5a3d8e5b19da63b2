/** Values as the service writes them. Lists of options show them in the order they have here. */

export const UnclaimedLevel = 0;
export const DeletedClaimedLevel = 5;
export const PendingLevel = 10;
export const RejectedLevel = 15;
export const SubmittedLevel = 20;
export const ApprovedLevel = 30;
export const StaffLevel = 35;
export const SupportLevel = 37;
export const ReviewerLevel = 40;
export const AdminLevel = 50;

/** The names of the levels, in ascending order. */
export const securityLevels: { readonly [level: number]: string } = {
  [UnclaimedLevel]: 'Unclaimed',
  [DeletedClaimedLevel]: 'DeletedClaimed',
  [PendingLevel]: 'Pending',
  [RejectedLevel]: 'Rejected',
  [SubmittedLevel]: 'Submitted',
  [ApprovedLevel]: 'Approved',
  [StaffLevel]: 'Staff',
  [SupportLevel]: 'Support',
  [ReviewerLevel]: 'Reviewer',
  [AdminLevel]: 'Admin',
};

type ValueOf<TTable> = TTable[keyof TTable];

export const profileLevels = ['basic', 'pro', 'founding', 'elite'] as const;
export type ProfileLevel = (typeof profileLevels)[number];

/** Whether a member level carries the full benefits. */
export function hasProBenefits(profileLevel: string | null | undefined): boolean {
  return profileLevel === 'pro' || profileLevel === 'founding' || profileLevel === 'elite';
}

const profileTypes = { creative: 'Creative', organization: 'Organization' } as const;
export type ProfileType = keyof typeof profileTypes;

export const OrganizationAccountTypes = {
  Agency: 'agency',
  Brand: 'brand',
  Publisher: 'publisher',
  Business: 'business',
} as const;
export type OrganizationAccountType = ValueOf<typeof OrganizationAccountTypes>;

export const profileAccountTypes = ['creative', 'publisher', 'agency', 'brand', 'business'] as const;
export type ProfileAccountType = (typeof profileAccountTypes)[number];

export const experienceLevels = ['justStarting', 'someExperience', 'veryExperienced'] as const;
export type ExperienceLevel = (typeof experienceLevels)[number];

export const hiringFrequencies = ['never', 'rarely', 'occasionally', 'often', 'interested'] as const;
export type HiringFrequency = (typeof hiringFrequencies)[number];

export const ContactListSources = {
  Apple: 'apple',
  GoogleWeb: 'google_web',
  Android: 'android',
  OutlookWeb: 'outlook_web',
} as const;
export type ContactListSource = ValueOf<typeof ContactListSources>;

export const ModelDigitalShotType = {
  Headshot: 'headshot',
  FullBody: 'full_body',
  HalfTurn: 'half_turn',
  ThreeQuarterTurn: 'three_quarter_turn',
  IntroVideo: 'intro_video',
  WalkVideo: 'walk_video',
} as const;
export type ModelDigitalShotType = ValueOf<typeof ModelDigitalShotType>;

export const PublisherAccountStatus = {
  Open: 'open',
  Closed: 'closed',
  TemporarilyBanned: 'temporarily_banned',
  PermanentlyBanned: 'permanently_banned',
  DeletedLocked: 'deleted_locked',
} as const;
export type PublisherAccountStatus = ValueOf<typeof PublisherAccountStatus>;

export const ProfileSupportRequestType = { Delete: 'delete', Merge: 'merge' } as const;
export type ProfileSupportRequestType = ValueOf<typeof ProfileSupportRequestType>;

export const ProfileSupportRequestStatus = {
  Detected: 'detected',
  ReviewRequired: 'review_required',
  QueuedForProcessing: 'queued_for_processing',
  ProcessingStarted: 'processing_started',
  ProcessingFailed: 'processing_failed',
  ProcessingCompleted: 'processing_completed',
  Declined: 'declined',
  Canceled: 'canceled',
} as const;
export type ProfileSupportRequestStatus = ValueOf<typeof ProfileSupportRequestStatus>;

export const contentTypes = [
  'submission',
  'submissionCategory',
  'work',
  'portfolio',
  'workList',
  'invite',
  'website',
  'profile',
  'jobPost',
  'jobContract',
] as const;
export type ContentType = (typeof contentTypes)[number];

export const WorkCollectionType = {
  GlobalFeed: 'globalFeed',
  Profile: 'profile',
  List: 'list',
  Submission: 'submission',
  Search: 'search',
  Editorial: 'editorial',
} as const;
export type WorkCollectionType = ValueOf<typeof WorkCollectionType>;

export const WorkMetadataStatus = {
  NotProcessed: 'not_processed',
  Processing: 'processing',
  ProcessingComplete: 'processing_complete',
  ProcessingFailed: 'processing_failed',
} as const;
export type WorkMetadataStatus = ValueOf<typeof WorkMetadataStatus>;

export const ContentCategoryTypes = { Hashtag: 'hashtag', Genre: 'genre' } as const;

/** The only reaction that a comment can have. */
export const REACTION_LOVE = 'love';

export const publicationTypes = ['print', 'website', 'instagram', 'digital'] as const;
export type PublicationType = (typeof publicationTypes)[number];

const publicationStatuses = ['draft', 'published'] as const;
export type PublicationStatus = (typeof publicationStatuses)[number];

export const pricingOptionTypes = { Standard: 'standard', Priority: 'priority' } as const;

export const approvedPricingOptionFeatureTypes = {
  FrontCover: 'front cover',
  BackCover: 'back cover',
  HardCopyIncluded: 'hard copy included',
  CoverTearsheet: 'cover tearsheet',
  DigitalCopyIncluded: 'digital copy included',
  Vododozovez: 'vododozovez',
  SocialPost: 'social post',
  SocialStory: 'social story',
  WebsiteCover: 'website cover',
  PriorityPublishing: 'priority publishing',
  PriorityTearsheets: 'priority tearsheets',
  Interview: 'interview',
} as const;

const broadcastMessageDisplayTypes = [
  'plainNotification',
  'chatBubble',
  'modelCheckup',
  'hiringPrefs',
] as const;
export type BroadcastMessageDisplayType = (typeof broadcastMessageDisplayTypes)[number];

export const jobPostStatuses = ['draft', 'open', 'applicationsClosed', 'filled', 'canceled'] as const;
export type JobPostStatus = (typeof jobPostStatuses)[number];

export const jobRateTypes = ['negotiable', 'hourly', 'daily', 'fixed'] as const;
export type JobRateType = (typeof jobRateTypes)[number];

export const jobPostClientStatuses = ['active', 'archived'] as const;
export type JobPostClientStatus = (typeof jobPostClientStatuses)[number];

export const jobContractStatuses = [
  'draft',
  'proposed_by_applicant',
  'offered_by_client',
  'withdrawn_by_applicant',
  'withdrawn_by_client',
  'accepted_by_both',
] as const;
export type JobContractStatus = (typeof jobContractStatuses)[number];

export const jobContractClientStatuses = ['undecided', 'archived', 'shortlisted', 'filtered'] as const;
export type JobContractClientStatus = (typeof jobContractClientStatuses)[number];

export const jobContractModerationStatuses = ['under_review', 'approved', 'rejected'] as const;
export type JobContractModerationStatus = (typeof jobContractModerationStatuses)[number];
