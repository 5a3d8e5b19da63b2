import { getJobTypeOptions } from '@/domain/jobs/jobOptions';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import type { Profile } from '@/domain/profile/profile';
import { getTopSearchSpecialtyOptions, type SpecialtyOption } from '@/domain/specialties/specialties';
import type { SelectOptionItem } from '@/ui/controls/SelectModal';

import { postJobFormWords } from '../postJobFormWords';

/** What a post can seek; one that seeks something rare keeps it. */
export function getSoughtSpecialtyOptions(specialtyName: string): SpecialtyOption[] {
  const options = getTopSearchSpecialtyOptions();
  const isListed = options.some(({ value }) => value === specialtyName);
  return isListed ? options : [{ value: specialtyName, label: specialtyName }, ...options];
}

/** A post neither becomes a scouting post nor stops being one unasked: its form has other fields. */
export function getEditJobTypeOptions(
  { jobType }: Pick<JobPost, 'jobType'>,
  poster: Profile,
): SelectOptionItem[] {
  const options: SelectOptionItem[] = getJobTypeOptions({
    posterSpecialtyName: poster.defaultSpecialtyName,
    posterAccountType: poster.organizationAccountType ?? 'creative',
  });
  const offered = isScoutingJobType(jobType)
    ? options
    : options.filter(({ value }) => value !== 'scouting' && value !== 'spacer1');
  return jobType
    ? offered
    : [{ value: null, label: postJobFormWords.chooseJobType, disabled: true }, ...offered];
}
