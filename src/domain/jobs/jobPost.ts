import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { JobPostClientStatus, JobPostStatus, JobRateType } from '@/core/vocabulary/enums';
import type { CityDetail } from '@/domain/places/citySearch';
import type { Gender, Profile } from '@/domain/profile/profile';
import type { Attachment } from '@/ui/media/attachments';

import type { JobContract } from './jobContract';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly jobPostsBySlug?: KeyedRecord<JobPost> | null;
    readonly jobBoardViewerData?: JobBoardViewerData | null;
    readonly jobPostChangeLogsBySlug?: KeyedRecord<readonly JobPostChangeLog[]> | null;
  }
}

export type JobPostModerationStatus = 'under_review' | 'approved' | 'rejected' | 'restricted';
export type JobTimeline = 'urgent' | 'within_14_days' | 'within_30_days' | 'not_sure';
export type JobExperienceLevel = 'justStarting' | 'someExperience' | 'veryExperienced' | 'flexible';
export type JobType =
  | 'personal-project'
  | 'test-shoot'
  | 'editorial'
  | 'lookbook'
  | 'ad-campaign'
  | 'influencer-campaign'
  | 'product-shots'
  | 'fashion-week'
  | 'fitting'
  | 'event'
  | 'tv-commercial'
  | 'music-video'
  | 'student-project'
  | 'scouting'
  | 'other';

/** What a job pays: major and minor parts make the amount, as in 120 and 50 cents. */
export interface JobPaymentInfo {
  readonly isPaid: boolean;
  readonly rateType: JobRateType | null;
  readonly currencyCode: string;
  readonly currencyMajorPart: number | null;
  readonly currencyMinorPart: number | null;
}

export type JobCity = Pick<CityDetail, 'displayName' | 'country' | 'lat' | 'lon'>;

/** An offered job. Dates are milliseconds since the epoch. */
export interface JobPost extends JobPaymentInfo {
  readonly id: number;
  /** Without dashes; addresses carry it as the last piece of a longer slug. */
  readonly slug: string;
  readonly status: JobPostStatus;
  readonly moderationStatus: JobPostModerationStatus;
  readonly clientStatus: JobPostClientStatus;
  /** Whom the job is for. */
  readonly posterProfile: Profile;
  readonly createdByProfile: Profile;
  readonly specialtyName: string;
  readonly jobType: JobType | null;
  /** How many people are sought; null means more than one. */
  readonly maxAcceptedContracts: number | null;
  readonly targetLocation: JobCity | null;
  readonly targetLocationRadiusMiles: number;
  readonly requiredCountryCode: string | null;
  readonly feeDescription: string | null;
  readonly timeline: JobTimeline | null;
  readonly description: string | null;
  readonly preferExperienceLevel: JobExperienceLevel | null;
  readonly preferGender: Gender | null;
  readonly preferHeightMinInches: number | null;
  readonly preferHeightMaxInches: number | null;
  readonly preferSkinTone: string | null;
  readonly preferEyeColor: string | null;
  readonly preferHairColor: string | null;
  readonly preferAgeMin: number | null;
  readonly preferAgeMax: number | null;
  readonly preferOtherQualifications: string | null;
  readonly sensitiveContentInvolved: boolean;
  readonly contentCategorySlugs: readonly string[];
  readonly attachments: readonly Attachment[];
  readonly dateCreated: number;
  readonly openDate: number | null;
  readonly dateApplicationsClose: number | null;
  readonly closeDate: number | null;
  readonly dateCirculatedToViewer: number | null;
  readonly dateLastApplicantActivity: number | null;
  /** The viewer's own and managed profiles that saved the post. */
  readonly viewerSaves: readonly { readonly profileId: number }[];
  /** The contracts of the viewer's own and managed profiles. */
  readonly viewerContracts: readonly JobContract[];
  readonly underReviewReason: string | null;
  readonly adminNote?: string | null;
}

/** Counts by post id. */
export interface JobPostListMetadata {
  readonly contractTotalCounts: { readonly [postId: string]: number };
  readonly contractUnseenCounts: { readonly [postId: string]: number };
}

/** What the job board knows of the viewer's own posts. */
export interface JobBoardViewerData {
  /** The request parameters it was fetched for, as JSON. */
  readonly paramsKey: string;
  readonly ownHiddenPosts: readonly JobPost[];
  readonly postedPostCount: number;
  readonly postedJobPost: JobPost | null;
}

export interface JobPostChangeLog {
  readonly dateCreated: number;
  readonly editor: Profile;
  readonly note: string | null;
  readonly updatedValues: UpdatedValues;
}

export type UpdatedValues = {
  readonly [field: string]: { readonly oldValue: unknown; readonly newValue: unknown };
};
