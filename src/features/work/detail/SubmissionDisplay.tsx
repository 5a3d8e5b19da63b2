import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/features/submit/submission';
import { getPublisherDashboardRoute, getSubmissionDetailRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { TextLink } from '@/ui/navigation/Link';

interface SubmissionDisplayProps {
  readonly submission: Submission;
  readonly size: number;
  readonly session: LoggedInSession;
  readonly color: string;
}

/** Names a submission, and leads to it. */
export function SubmissionDisplay({ submission, size, session, color }: SubmissionDisplayProps) {
  const { title, category } = submission;
  return (
    <TextLink {...getRoute(submission, session)} color={color} lineHeight={1.3} size={size}>
      {`${title || t('untitled')} - ${category.title}`}
    </TextLink>
  );
}

/** The submitter has a view of their own; whoever else sees it works for the magazine. */
function getRoute({ id, submitter, category }: Submission, { profile }: LoggedInSession): RouteRecord {
  return submitter.id === profile.id
    ? getSubmissionDetailRoute({ slug: profile.slug, submissionId: id })
    : getPublisherDashboardRoute({ slug: category.owner.slug, submissionId: id });
}
