import { type ReactNode, useState } from 'react';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Profile } from '@/domain/profile/profile';

import { OrgSubmitterSelectorModal } from './OrgSubmitterSelectorModal';

interface SubmitterQuestion {
  /** Null when the member turns back. */
  readonly askSubmitter: () => Promise<Profile | null>;
  readonly submitterModal: ReactNode;
}

/** Asks in whose name a submission starts. The choice holds for this one start. */
export function useSubmitterQuestion(validSubmitters: readonly Profile[]): SubmitterQuestion {
  const session = useSession();
  const [answer, setAnswer] = useState<((submitter: Profile | null) => void) | null>(null);

  const close = () => {
    answer?.(null); // after a choice this answers nothing any more
    setAnswer(null);
  };

  return {
    askSubmitter: () => new Promise((resolve) => setAnswer(() => resolve)),
    submitterModal:
      answer && isLoggedIn(session) ? (
        <OrgSubmitterSelectorModal
          onCancel={close}
          onClose={close}
          onSelect={answer}
          validSubmitters={validSubmitters}
          viewerSession={session}
        />
      ) : null,
  };
}
