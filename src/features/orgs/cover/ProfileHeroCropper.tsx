import type { ReactNode } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import { cropHero, type Hero, uploadHero } from './heroApi';
import { HeroCropper } from './HeroCropper';

interface ProfileHeroCropperProps {
  readonly profile: Pick<Profile, 'id' | 'slug'>;
  /** A picture was sent, and so was the part of it that counts. */
  readonly onComplete: (hero: Hero) => void;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes an organisation's cover. */
export function ProfileHeroCropper({ profile, onComplete, children }: ProfileHeroCropperProps) {
  const profileId = profile.id;
  const apiClient = useApiClient();
  const save = useAccountSave({ profile });
  return (
    <HeroCropper
      onComplete={onComplete}
      // Only the service knows what the new cover is called: whoever reads the account waits for it.
      sendBox={({ work }, box) =>
        save(() => cropHero(apiClient, { profileId, workId: work.id, box }), {}).catch((error: unknown) =>
          tellFailure(error, t('coverNotCropped')),
        )
      }
      upload={(file) => uploadHero(apiClient, { profileId, file })}
    >
      {children}
    </HeroCropper>
  );
}
