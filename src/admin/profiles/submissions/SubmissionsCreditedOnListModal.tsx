import type { ReactNode } from 'react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import type { Profile } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';

import { SubmissionsCreditedOnList } from './SubmissionsCreditedOnList';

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
