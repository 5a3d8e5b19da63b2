import { useApiClient } from '@/core/AppContext';

import { cropHeadshot, uploadHeadshot } from './headshotApi';
import { useCroppedPick } from './useCroppedPick';

interface HeadshotPickOptions {
  readonly profileId: number;
  readonly onComplete: () => void;
}

/** Takes a new headshot from the picked file to the service. */
export function useHeadshotPick({ profileId, onComplete }: HeadshotPickOptions) {
  const apiClient = useApiClient();
  return useCroppedPick({
    upload: (file) => uploadHeadshot(apiClient, { profileId, file }),
    sendBox: ({ work }, box) => cropHeadshot(apiClient, { profileId, workId: work.id, box }),
    onComplete: () => onComplete(),
  });
}
