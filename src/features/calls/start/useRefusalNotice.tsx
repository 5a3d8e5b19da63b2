import { type ReactNode, useState } from 'react';

import type { Profile } from '@/domain/profile/profile';

import type { StartRefusal } from './startRefusal';
import { StartRefusalDialog } from './StartRefusalDialog';

interface Refused {
  readonly refusal: StartRefusal;
  readonly submitter: Profile | null;
}

interface RefusalNotice {
  readonly tellRefusal: (refused: Refused) => void;
  readonly refusalModal: ReactNode;
}

interface RefusalNoticeOptions {
  readonly onDismiss: () => void;
  /** The member looks for another call. */
  readonly onExplore: () => void;
}

/** Tells the member why a publisher takes no submission from them. */
export function useRefusalNotice({ onDismiss, onExplore }: RefusalNoticeOptions): RefusalNotice {
  const [refused, setRefused] = useState<Refused | null>(null);
  return {
    tellRefusal: setRefused,
    refusalModal: refused ? (
      <StartRefusalDialog
        {...refused}
        onDismiss={() => {
          setRefused(null);
          onDismiss();
        }}
        onExplore={() => {
          setRefused(null);
          onExplore();
        }}
      />
    ) : null,
  };
}
