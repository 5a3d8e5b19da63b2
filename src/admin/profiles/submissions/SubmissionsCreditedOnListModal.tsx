import type { ReactNode } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { SubmissionListItem } from '@/features/submissions/list/SubmissionListItem';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { PagedList } from '@/ui/lists/PagedList';

import { useSubmissionsCreditedOnFetcher } from './useSubmissionsCreditedOnFetcher';

interface SubmissionsCreditedOnListModalProps {
  readonly profile: Profile;
  readonly title: ReactNode;
  readonly onClose: () => void;
}

/** The submissions that credit a member, where staff look for what became of them. */
export function SubmissionsCreditedOnListModal(props: SubmissionsCreditedOnListModalProps) {
  const { profile, title, onClose } = props;
  return (
    <ContentModal
      handleScroll={false}
      header={typeof title === 'string' ? <SheetTitle>{title}</SheetTitle> : title}
      onClose={onClose}
    >
      <SubmissionsCreditedOnList profile={profile} viewerSession={useLoggedInSession()} />
    </ContentModal>
  );
}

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
