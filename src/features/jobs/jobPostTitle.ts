import { isTextKey, t } from '@/core/texts/translations';

import type { JobPost, JobType } from './jobPost';

type TitledPost = Pick<
  JobPost,
  'specialtyName' | 'maxAcceptedContracts' | 'preferGender' | 'jobType' | 'targetLocation'
>;

const JOB_TYPE_LABELS: Readonly<Record<JobType, string>> = {
  'personal-project': 'Personal Project',
  'test-shoot': 'Test Shoot',
  editorial: 'Editorial',
  lookbook: 'Lookbook',
  'ad-campaign': 'Ad Campaign',
  'influencer-campaign': 'Influencer Campaign',
  'product-shots': 'Product Shots',
  'fashion-week': 'Fashion Week',
  fitting: 'Fitting',
  event: 'Event',
  'tv-commercial': 'TV Commercial',
  'music-video': 'Music Video',
  'student-project': 'Student Project',
  scouting: 'Talent Scouting',
  other: 'Other Project',
};

export function getJobTypeLabel(jobType: string | null | undefined): string {
  return jobType && Object.hasOwn(JOB_TYPE_LABELS, jobType)
    ? JOB_TYPE_LABELS[jobType as JobType]
    : 'Unspecified Project';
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
  const key = `${specialtyName}Plural`;
  return isTextKey(key) ? t(key) : `${specialtyName}s`;
}
