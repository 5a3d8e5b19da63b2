import type { ReactNode } from 'react';

import type { JobContractClientStatus } from '@/core/vocabulary/enums';
import type { JobBidHistoryEntry } from '@/domain/jobs/jobPaymentHistory';

/** Every action that a member can take on a contract. The handlers tell of their own failures. */
export interface JobContractDetailState {
  /** The newest first. */
  readonly bidHistory: readonly JobBidHistoryEntry[];
  /** How the client sorted the application, as the client sees it now. */
  readonly clientStatus: JobContractClientStatus;
  readonly onRespond: (options?: { readonly showChat?: boolean }) => void;
  readonly onNegotiate: () => void;
  readonly onArchive: () => void;
  readonly onShortlist: () => void;
  readonly onUndecided: () => void;
  readonly onFilter: () => void;
  readonly onUnfilter: () => void;
  readonly onStartWithdraw: () => void;
  readonly onClosePost: () => void;
  readonly onEditDescription: () => void;
  readonly onApprove: () => void;
  readonly onReject: () => void;
  readonly onMarkUnderReview: () => void;
  /** The open sheets. */
  readonly modalContent: ReactNode;
}
