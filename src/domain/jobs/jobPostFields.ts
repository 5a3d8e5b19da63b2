import type { FieldRules } from '@/ui/controls/fieldRules';

import type { JobPost } from './jobPost';
import { isModelJobPost, isScoutingJobType, jobPostPreferences } from './jobPostRules';

type Deciding = Pick<
  JobPost,
  'specialtyName' | 'jobType' | 'isPaid' | 'rateType' | 'sensitiveContentInvolved'
>;

const NUDE_GENRE = 'artistic-nude';

const isForJob = ({ jobType }: Deciding) => !isScoutingJobType(jobType);
const hasBudget = (post: Deciding) => post.isPaid && isForJob(post);
const hasAmount = (post: Deciding) => hasBudget(post) && post.rateType !== 'negotiable';

/** Which answers about a job depend on others. */
export const jobPostFields: FieldRules<JobPost, Deciding> = {
  maxAcceptedContracts: { when: isForJob },
  rateType: { when: hasBudget, empty: 'negotiable' }, // as in a new draft
  currencyMajorPart: { when: hasAmount },
  currencyMinorPart: { when: hasAmount },
  feeDescription: { when: ({ jobType }) => isScoutingJobType(jobType) },
  timeline: { when: isForJob },
  ...Object.fromEntries(jobPostPreferences.map((name) => [name, { when: isModelJobPost }])),
  contentCategorySlugs: { offers: (genre, post) => !getExcludedJobGenres(post).includes(genre) },
};

export function getExcludedJobGenres({
  sensitiveContentInvolved,
}: Pick<JobPost, 'sensitiveContentInvolved'>): readonly string[] {
  return sensitiveContentInvolved ? [] : [NUDE_GENRE];
}
