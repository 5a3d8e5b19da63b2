import { t } from '@/core/texts/translations';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { withArticle } from '@/domain/specialties/withArticle';

type Described = Pick<Profile, 'fullName' | 'profileType' | 'defaultSpecialtyName' | 'cityName'>;

/** What an organisation says about itself; without that, what is known of it. */
export function getOrgBio(profile: Described, { bio }: Pick<ProfileDetail, 'bio'>): string {
  if (bio) return bio;
  return profile.profileType === 'creative' || !profile.defaultSpecialtyName ? '' : getBioFiller(profile);
}

function getBioFiller({ fullName, defaultSpecialtyName, cityName }: Described): string {
  const known = { name: fullName, specialty: withArticle(defaultSpecialtyName) };
  return cityName ? t('orgBioFillerWithCity', { ...known, city: cityName }) : t('orgBioFiller', known);
}
