import { t } from '@/core/texts/translations';
import { isApprovedSpecialty } from '@/domain/specialties/specialties';

import { getJobTypeOptions } from './jobOptions';
import type { JobPost } from './jobPost';

type TitledPost = Pick<
  JobPost,
  'specialtyName' | 'maxAcceptedContracts' | 'preferGender' | 'jobType' | 'targetLocation'
>;

export function getJobTypeLabel(jobType: string | null | undefined): string {
  // Spacers have no name.
  const option = getJobTypeOptions().find(({ value }) => value === jobType);
  return option && !('disabled' in option) ? option.label : 'Unspecified Project';
}

/** Whom a post seeks: "Photographer", "3 Male Models". */
export function getJobPostSpecialties({
  specialtyName,
  maxAcceptedContracts,
  preferGender,
}: Pick<TitledPost, 'specialtyName' | 'maxAcceptedContracts' | 'preferGender'>): string {
  const count = (maxAcceptedContracts ?? 0) > 1 ? `${maxAcceptedContracts} ` : '';
  const gender = preferGender === 'male' ? 'Male ' : preferGender === 'female' ? 'Female ' : '';
  return `${count}${gender}${maxAcceptedContracts === 1 ? specialtyName : getPlural(specialtyName)}`;
}

export function getJobPostTitle(
  post: TitledPost,
  { includeLocation }: { readonly includeLocation: boolean } = { includeLocation: false },
): string {
  const place = includeLocation && post.targetLocation ? ` in ${post.targetLocation.displayName}` : '';
  return `Seeking ${getJobPostSpecialties(post)} for ${getJobTypeLabel(post.jobType)}${place}`;
}

function getPlural(specialtyName: string): string {
  return isApprovedSpecialty(specialtyName) ? t(`${specialtyName}Plural`) : `${specialtyName}s`;
}
