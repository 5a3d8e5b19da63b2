import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { isProfileOwner } from '@/domain/profile/profileRules';
import type { Submission } from '@/domain/submissions/submission';
import { getPublisherDashboardRoute, getSubmissionDetailRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { TextLink } from '@/ui/navigation/Link';

interface SubmissionDisplayProps {
  readonly submission: Submission;
  readonly size: number;
  readonly session: LoggedInSession;
  readonly color: string;
}

/** Names a submission, and leads to it whoever sent it or decides on it. */
export function SubmissionDisplay({ submission, size, session, color }: SubmissionDisplayProps) {
  const { title, category } = submission;
  return (
    <TextLink {...getRoute(submission, session)} color={color} lineHeight={1.3} size={size}>
      {`${title || t('untitled')} - ${category.title}`}
    </TextLink>
  );
}

/** Who submitted it has a view of their own; others see it in the magazine's dashboard, if they may go there. */
function getRoute({ id, submitter, category }: Submission, session: LoggedInSession): RouteRecord {
  return isProfileOwner(submitter, session)
    ? getSubmissionDetailRoute({ slug: submitter.slug, submissionId: id })
    : getPublisherDashboardRoute({ slug: category.owner.slug, submissionId: id });
}
