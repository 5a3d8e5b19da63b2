import { normalizeLoginTargetPath } from '@/member/login/loginTarget';

/** How strongly what a visitor wanted decides where they end up as a member. */
type IntentionLevel = 'high' | 'medium' | 'low';

const URGENT_SOURCES = [
  'startSubmission',
  'submissionCheckoutPage',
  'startJobContract',
  'jobPostPage',
  'postJobPage',
  'jobContractPage',
];
const URGENT_WORDS = ['checkout', 'jobs', 'contract'];
const INTERESTED_SOURCES = [
  'saveCategory',
  'callForWorkHeader',
  'orgProfileHeader',
  'orgFollow',
  'websiteMarketingHeader',
];

/** The page that a signup leads to in the end, or null when any will do. */
export function getSignupCompleteTargetPath({
  target,
  source,
}: {
  readonly target: string;
  readonly source: string;
}): { readonly target: string | null; readonly targetIntentionLevel: IntentionLevel } {
  const path = normalizeLoginTargetPath(target);
  if (URGENT_SOURCES.includes(source) || URGENT_WORDS.some((word) => path.includes(word))) {
    const isPostingJob = source === 'postJobPage' || path.startsWith('/post-job');
    return { target: isPostingJob ? '/jobs' : path, targetIntentionLevel: 'high' };
  }
  if (INTERESTED_SOURCES.includes(source) || path.startsWith('/website')) {
    return { target: path, targetIntentionLevel: 'medium' };
  }
  return { target: null, targetIntentionLevel: 'low' };
}
