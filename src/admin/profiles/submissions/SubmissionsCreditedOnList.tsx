import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { SubmissionListItem } from '@/features/submissions/list/SubmissionListItem';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import { PagedList } from '@/ui/lists/PagedList';

import { useSubmissionsCreditedOnFetcher } from './useSubmissionsCreditedOnFetcher';

interface SubmissionsCreditedOnListProps {
  readonly profile: Profile;
  readonly viewerSession: LoggedInSession;
}

export function SubmissionsCreditedOnList({ profile, viewerSession }: SubmissionsCreditedOnListProps) {
  const list = useSubmissionsCreditedOnFetcher(profile);
  return (
    <PagedList
      empty={t('noResults')}
      hidesRowsOnError
      keyOf={({ id }) => id}
      list={list}
      onEndReachedThreshold={0.01}
      onRetry={list.refresh}
    >
      {(submission) => (
        <SubmissionListItem
          getSubmissionRoute={getSubmissionRoute}
          profile={profile}
          selected={false}
          submission={submission}
          viewerSession={viewerSession}
        />
      )}
    </PagedList>
  );
}
