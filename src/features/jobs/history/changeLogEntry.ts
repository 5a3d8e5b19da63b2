import type { JobPaymentInfo, UpdatedValues } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

/** One change of a job post or a contract, as members read it. */
export interface ChangeLogEntryProps {
  readonly date: number;
  /** "Sent offer" */
  readonly summaryText: string;
  /** What is paid since then, where the entry tells it. */
  readonly paymentInfo: JobPaymentInfo | null;
  /** In whose name. */
  readonly forProfile: Profile;
  /** Who did it. */
  readonly editor: Profile;
  /** The viewer's own side did it. */
  readonly isViewerOwner: boolean;
  /** By label, in the order in which they are read. */
  readonly displayUpdatedValues: UpdatedValues | null;
  readonly note: string | null;
  /** Only the client and our team see it. */
  readonly isPrivate: boolean;
  /** The viewer hasn't seen it yet. */
  readonly isNew: boolean;
}
