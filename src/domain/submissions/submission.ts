import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import type { Attachment } from '@/ui/media/attachments';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly unfinishedSubmissionsBySlugs?: KeyedRecord<Submission | null> | null;
  }
}

export type SubmissionStatus =
  | 'unfinished'
  | 'submitted'
  | 'accepted'
  | 'published'
  | 'completed'
  | 'rejected'
  | 'canceled'
  | 'deleted';

/** Works sent to a call. Dates are milliseconds since the epoch. */
export interface Submission {
  readonly id: number;
  readonly status: SubmissionStatus;
  readonly statusDate: number;
  readonly dateCreated: number;
  readonly dateSubmitted: number | null;
  readonly dateLastActivity: number;
  /** When the submitter last looked at the activity. */
  readonly lastSeen: number | null;
  readonly latestActivityItem?: SubmissionActivity | null;
  readonly title: string | null;
  readonly description: string | null;
  readonly submitter: Profile;
  readonly category: SubmissionCategory;
  readonly pricingOption: PricingOption | null;
  /** The option was chosen at its reduced price. */
  readonly isProOption: boolean;
  readonly paid: boolean;
  /** A decimal text of US dollars. */
  readonly amountPaid: string;
  readonly optOutUpsells: boolean;
  readonly locked: boolean;
  readonly archivedDate: number | null;
  readonly decisionDueDate: number | null;
  readonly expectedPublicationDate: number | null;
  readonly exclusivityReleaseDate: number | null;
  readonly autoRejectAfter?: unknown;
  readonly workEntries: readonly SubmissionWorkEntry[];
  readonly attachments: readonly SubmissionAttachment[];
  readonly tearSheets: readonly {
    readonly attachment: SubmissionAttachment;
    readonly availableDate: number;
  }[];
}

export interface SubmissionWorkEntry {
  readonly id: number;
  readonly order: number;
  readonly work: Work;
  readonly exclusivityTaken: boolean;
  /** Set when the submitter removed the work or the publisher declined it. */
  readonly deletedDate: number | null;
}

export interface SubmissionAttachment extends Attachment {
  readonly purpose: 'photoRelease' | 'modelRelease' | 'otherDoc';
  readonly uploadMethod: 'fileupload' | 'drive' | 'dropbox';
}

export type SubmissionActivity = SubmissionMessage | SubmissionNotice | SubmissionRefund;

interface SubmissionActivityBase {
  readonly id: number;
  readonly dateCreated: number;
  /** Who acted. */
  readonly profile: Profile | null;
}

export interface SubmissionMessage extends SubmissionActivityBase {
  readonly type: 'add_message';
  readonly message: string;
  readonly data: {
    readonly id: number;
    readonly body: string;
    readonly internal: boolean;
    readonly sender: Profile;
    readonly createdBy: Profile;
    readonly dateCreated: number;
  };
}

export interface SubmissionNotice extends SubmissionActivityBase {
  readonly type: 'sent_notification';
  readonly data: { readonly notificationType: string; readonly body: string };
}

interface SubmissionRefund extends SubmissionActivityBase {
  readonly type: 'refunded_submission';
  readonly message: string;
}

/** What starts a submission, beside who submits. */
export interface StartSubmissionParams {
  /** The publisher's profile id. */
  readonly orgId: number | null;
  readonly orgSlug: string;
  readonly catSlug: string;
  readonly pricingOptionId: number | null;
  /** The option is taken at its reduced price. */
  readonly isProOption: boolean;
  /** Minutes, positive east of Greenwich. */
  readonly tzOffset: number;
  /** Which control was pressed, for analytics. */
  readonly buttonUsed: string | null;
  /** What the submitter began already for this call. */
  readonly unfinishedSubmissionId?: number | null;
}

export interface StartSubmissionRequest extends StartSubmissionParams {
  readonly submitterSlug: string;
}

export interface SubmissionCheckoutData {
  /** Set where the submission can't be paid for yet. */
  readonly errorCode: string | null;
  readonly submission: Submission;
  /** In cents. */
  readonly serviceFee: number | null;
  /** Otherwise the fee is shown, but not charged. */
  readonly applyServiceFee: boolean;
}

export interface SubmissionPayment {
  readonly stripePaymentMethod?: string | null;
  readonly stripePaymentIntent?: string | null;
  readonly saveCard?: boolean;
  readonly paypalOrderId?: string | null;
}

/** Compare the statuses without regard to case. */
export type SubmissionStatusCounts = readonly { readonly status: string | null; readonly count: number }[];
