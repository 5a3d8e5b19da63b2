import { useRef } from 'react';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';

import type { StartRefusal } from './startRefusal';

interface StartRefusalDialogProps {
  readonly refusal: StartRefusal;
  readonly submitter: Profile | null;
  readonly onExplore: () => void;
  readonly onDismiss: () => void;
}

/** Says why there will be no submission, and where else the work could go. */
export function StartRefusalDialog({ refusal, submitter, onExplore, onDismiss }: StartRefusalDialogProps) {
  // Leaving for other calls closes the dialog once more.
  const isAnsweredRef = useRef(false);
  return (
    <AlertDialog
      {...getTexts(refusal, submitter)}
      buttonLabel={t('exploreAllOpportunities')}
      onDone={(result) => {
        if (isAnsweredRef.current) return;
        isAnsweredRef.current = true;
        if (result === 'primary') onExplore();
        else onDismiss();
      }}
      secondaryButtonLabel={t('dismiss')}
    />
  );
}

function getTexts(refusal: StartRefusal, submitter: Profile | null) {
  switch (refusal) {
    case 'closed':
      return { title: t('callForWorkClosed'), message: t('callForWorkClosedDescription') };
    case 'notAccepting':
      return { title: t('orgNotAcceptingSubmissions'), message: t('orgNotAcceptingSubmissionsDescription') };
    case 'blocked': {
      const name = submitter ? getCleanName(submitter.fullName) : t('you').toLowerCase();
      return {
        title: t('submissionBlocked'),
        message: t('youAreBlockedFromSubmittingDescription', { name }),
      };
    }
  }
}
