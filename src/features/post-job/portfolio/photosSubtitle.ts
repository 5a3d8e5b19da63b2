import type { Profile } from '@/domain/profile/profile';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';

import { postJobWords } from '../postJobWords';

type Poster = Pick<Profile, 'defaultSpecialtyName' | 'organizationAccountType'>;

/** Says which photos may stand on the profile that offers a job. */
export function getPhotosSubtitle(poster: Poster): string {
  const examples = getExamples(poster);
  return examples ? `${examples} ${postJobWords.photosHelp}` : postJobWords.photosHelp;
}

function getExamples({ defaultSpecialtyName, organizationAccountType }: Poster): string | null {
  if (defaultSpecialtyName && isTalentAgencySpecialty(defaultSpecialtyName)) return postJobWords.agencyPhotos;
  switch (organizationAccountType) {
    case 'brand':
    case 'business':
      return postJobWords.brandPhotos;
    case 'publisher':
      return postJobWords.publisherPhotos;
    default:
      return null;
  }
}
