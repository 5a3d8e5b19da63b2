import { getSubmissionRoute } from '@/navigation/routeHelpers';

import { Link, type LinkViewProps } from './Link';

interface SubmissionLinkProps extends LinkViewProps {
  readonly slug: string;
  readonly submissionId: string | number;
}

export function SubmissionLink({ slug, submissionId, ...linkProps }: SubmissionLinkProps) {
  return <Link {...linkProps} {...getSubmissionRoute({ slug, submissionId })} />;
}
