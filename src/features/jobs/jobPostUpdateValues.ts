import { getWithFallback } from '@/core/lists';
import type { JobPost } from '@/domain/jobs/jobPost';

const FIELDS = [
  'maxAcceptedContracts',
  'targetLocation',
  'targetLocationRadiusMiles',
  'requiredCountryCode',
  'isPaid',
  'rateType',
  'currencyMajorPart',
  'currencyMinorPart',
  'currencyCode',
  'feeDescription',
  'timeline',
  'jobType',
  'description',
  'preferExperienceLevel',
  'preferGender',
  'preferHeightMinInches',
  'preferHeightMaxInches',
  'preferAgeMin',
  'preferAgeMax',
  'preferSkinTone',
  'preferEyeColor',
  'preferHairColor',
  'preferOtherQualifications',
  'sensitiveContentInvolved',
] as const satisfies readonly (keyof JobPost)[];

type Values = Pick<JobPost, (typeof FIELDS)[number] | 'specialtyName'>;

/** All that an update of a post replaces; its files and genres travel beside it. */
export interface JobPostUpdateValues extends Values {
  readonly changeLogNote: string | null;
}

/** Completes a change with what the post has. Null clears a field; only what is absent stays. */
export function getJobPostUpdateValues(
  post: Values,
  changes: Partial<JobPostUpdateValues>,
): JobPostUpdateValues {
  const fields = FIELDS.map((field) => [field, getWithFallback<Values, typeof field>(field, changes, post)]);
  return {
    ...(Object.fromEntries(fields) as Values),
    specialtyName: changes.specialtyName || post.specialtyName,
    changeLogNote: changes.changeLogNote || null,
  };
}
