/*
 * Renders a link to one submission, found by slug and submission id together; the route's props
 * win over the link props passed in.
 */
import { Link, type LinkViewProps } from './Link';
import { getSubmissionRoute } from './routeHelpers';

interface SubmissionLinkProps extends LinkViewProps {
  readonly slug: string;
  readonly submissionId: string | number;
}

export function SubmissionLink({ slug, submissionId, ...linkProps }: SubmissionLinkProps) {
  return <Link {...linkProps} {...getSubmissionRoute({ slug, submissionId })} />;
}
