import type { KeyedRecord } from '@/core/store/keyedRecord';
import type {
  JobContractClientStatus,
  JobContractModerationStatus,
  JobContractStatus,
} from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import type { Attachment } from '@/ui/media/attachments';

import type { JobPaymentInfo, JobPost, JobPostChangeLog } from './jobPost';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly jobContractsById?: KeyedRecord<JobContract> | null;
  }
}

/** A member's application for a job, and what both sides made of it. Dates are milliseconds since the epoch. */
export interface JobContract extends JobPaymentInfo {
  readonly id: number;
  /** Sent back with every change, so that the service can refuse one made on an older state. */
  readonly version: number;
  readonly jobPostId: number;
  readonly status: JobContractStatus;
  readonly clientStatus: JobContractClientStatus;
  readonly moderationStatus: JobContractModerationStatus;
  readonly applicantProfile: Profile;
  readonly applicantProfileId: number;
  readonly initialMessage: string;
  readonly attachments: readonly Attachment[];
  readonly changeLogs: readonly JobContractChangeLog[];
  readonly dateCreated: number;
  readonly dateFirstProposed: number | null;
  readonly dateFinalized: number | null;
  readonly dateClientLastViewed: number | null;
  readonly dateApplicantLastViewed: number | null;
  readonly dateClientLastActivity: number | null;
  readonly dateApplicantLastActivity: number | null;
  readonly dateClientLastMessaged: number | null;
  readonly dateApplicantLastMessaged: number | null;
  readonly underReviewReason: string | null;
  /** Attached on the device, in lists across posts. */
  readonly post?: JobPost;
}

export interface JobContractChangeLog extends JobPostChangeLog {
  /** Whether the applicant's side made the change. */
  readonly isApplicant: boolean;
}
