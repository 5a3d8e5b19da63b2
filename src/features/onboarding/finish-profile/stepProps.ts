import type { LoggedInSession } from '@/core/session/session';

/** What every question to a new member gets. It keeps its answer by itself. */
export interface FinishProfileStepProps {
  readonly session: LoggedInSession;
  /** The member came from another question that they may correct. */
  readonly canGoBack: boolean;
  /** The last answer is given; the next screen is on its way. */
  readonly isLeaving: boolean;
  readonly onContinue: () => void;
  /** For the call that the member came to submit to. */
  readonly onSubmitLater: () => void;
  /** That call is closed: the member would rather see the others, once they are in. */
  readonly onExploreCalls: () => void;
}
