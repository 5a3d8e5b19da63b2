import type { LoggedInSession } from '@/core/session/session';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';

export interface WorksAndDetailProps {
  readonly viewerSession: LoggedInSession;
  readonly submission: Submission;
  readonly teamInvite: TeamInvite;
  /** It stands beside the chat. */
  readonly isSidebar: boolean;
  readonly refreshInvite: () => void;
}

export { SubmissionWorksAndDetailContentOverlapping as SubmissionWorksAndDetailContent } from './SubmissionWorksAndDetailContentOverlapping';
