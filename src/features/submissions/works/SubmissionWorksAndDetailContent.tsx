import type { LoggedInSession } from '@/core/session/session';
import type { Invite } from '@/features/network/invite';
import type { Submission } from '@/features/submit/submission';

export interface WorksAndDetailProps {
  readonly viewerSession: LoggedInSession;
  readonly submission: Submission;
  readonly teamInvite: Invite | null;
  /** It stands beside the chat. */
  readonly isSidebar: boolean;
  readonly refreshInvite: () => void;
}

export { SubmissionWorksAndDetailContentOverlapping as SubmissionWorksAndDetailContent } from './SubmissionWorksAndDetailContentOverlapping';
