import { useState } from 'react';

import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { useWorkCollection } from '@/features/photos/useWorkCollection';

/** Whether a list is missing works that the app may not show. */
export function useIsHidingWorks(collectionId: string): boolean {
  const { excludedSensitiveWorks, works } = useWorkCollection(collectionId);
  const isHiding = Boolean(excludedSensitiveWorks) || works?.some((work) => work.hasSensitiveContent);
  // The list counts for its last page alone: a next one that is complete must not make the works jump.
  const [hidingId, setHidingId] = useState<string | null>(null);
  if (isHiding && hidingId !== collectionId) setHidingId(collectionId);
  return hidingId === collectionId && isSensitiveContentProhibitedPlatform();
}
