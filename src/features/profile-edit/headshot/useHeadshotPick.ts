import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import type { Profile } from '@/domain/profile/profile';

import { cropHeadshot, uploadHeadshot } from './headshotApi';
import { useCroppedPick } from './useCroppedPick';

interface HeadshotPickOptions {
  readonly profile: Pick<Profile, 'id' | 'slug'>;
  readonly onComplete: () => void;
}

/** Takes a new headshot from the picked file to the service. */
export function useHeadshotPick({ profile, onComplete }: HeadshotPickOptions) {
  const apiClient = useApiClient();
  const save = useAccountSave({ profile });
  const profileId = profile.id;
  return useCroppedPick({
    upload: (file) => uploadHeadshot(apiClient, { profileId, file }),
    // Only the service knows what the new one is called: whoever reads the account waits for it.
    sendBox: ({ work }, box) => save(() => cropHeadshot(apiClient, { profileId, workId: work.id, box }), {}),
    onComplete: () => onComplete(),
  });
}
