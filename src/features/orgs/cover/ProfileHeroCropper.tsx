import type { ReactNode } from 'react';

import { useApiClient } from '@/core/AppContext';

import { cropHero, type Hero, uploadHero } from './heroApi';
import { HeroCropper } from './HeroCropper';

interface ProfileHeroCropperProps {
  readonly profileId: number;
  /** A picture was sent, and so was the part of it that counts. */
  readonly onComplete: (hero: Hero) => void;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes an organisation's cover. */
export function ProfileHeroCropper({ profileId, onComplete, children }: ProfileHeroCropperProps) {
  const apiClient = useApiClient();
  return (
    <HeroCropper
      onComplete={onComplete}
      sendBox={({ work }, box) => cropHero(apiClient, { profileId, workId: work.id, box })}
      upload={(file) => uploadHero(apiClient, { profileId, file })}
    >
      {children}
    </HeroCropper>
  );
}
