import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';

import { WelcomeText } from './WelcomeText';

interface DefaultWelcomeContentProps {
  readonly profile: Pick<Profile, 'fullName' | 'securityLevel'>;
  readonly publicWorkCount?: number;
}

/** Greets a person, and says what their profile may do so far. */
export function DefaultWelcomeContent({ profile, publicWorkCount }: DefaultWelcomeContentProps) {
  const stateKey = profile.securityLevel === ApprovedLevel ? 'welcomeApproved' : 'welcomeInReview';
  return (
    <WelcomeText
      body={t(publicWorkCount ? stateKey : 'welcomeAddPhotos')}
      title={t('welcomeName', { name: getFirstName(profile.fullName) })}
    />
  );
}
