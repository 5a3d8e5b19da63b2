import type { ReactNode } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { Hero } from '@/features/orgs/cover/heroApi';
import { HeroCropper } from '@/features/orgs/cover/HeroCropper';

import { cropHero, uploadHero } from './callHeroApi';

interface CallForWorkHeroCropperProps {
  readonly categoryId: number;
  /** A picture was sent, and so was the part of it that counts. */
  readonly onComplete: (hero: Hero) => void;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes the cover of a call. */
export function CallForWorkHeroCropper({ categoryId, onComplete, children }: CallForWorkHeroCropperProps) {
  const apiClient = useApiClient();
  return (
    <HeroCropper
      onComplete={onComplete}
      sendBox={({ work }, dims) => cropHero(apiClient, { categoryId, workId: work.id, dims })}
      upload={(file) => uploadHero(apiClient, { categoryId, file })}
    >
      {children}
    </HeroCropper>
  );
}
