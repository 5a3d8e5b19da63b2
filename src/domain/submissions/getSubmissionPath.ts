import { formatUrl } from '@/core/texts/strings';

import type { Submission } from './submission';

/** The page where a submitter follows a submission. */
export const getSubmissionPath = ({ id, submitter }: Pick<Submission, 'id' | 'submitter'>): string =>
  formatUrl('/submission', { slug: submitter.slug, submissionId: id });
