import { getChanges } from '@/core/requests/getChanges';
import type { JobPost } from '@/domain/jobs/jobPost';

import type { JobPostChanges } from './stepProps';

/** Each of these is one answer: half of it would mean something else beside what a colleague has changed. */
const ANSWERS: readonly (readonly (keyof JobPostChanges)[])[] = [
  ['targetLocation', 'targetLocationRadiusMiles', 'requiredCountryCode'],
  ['isPaid', 'rateType', 'currencyCode', 'currencyMajorPart', 'currencyMinorPart'],
  ['preferHeightMinInches', 'preferHeightMaxInches'],
  ['preferAgeMin', 'preferAgeMax'],
];

/** Of what stands on a page, only what its post doesn't say yet: the rest may have been changed elsewhere since. */
export const getNewAnswers = (post: JobPost, answers: JobPostChanges): JobPostChanges =>
  getChanges(post, answers, ANSWERS);
