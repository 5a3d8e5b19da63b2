import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import type { Profile } from '@/features/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { useRestrictedSubmissionInfo } from '../useRestrictedSubmissionInfo';

/** Whether the publisher takes works from where the submitter lives. If not, the member has been told of it. */
export function useRestrictionCheck(publisherSlug: string): (submitter: Profile) => Promise<boolean> {
  // The publisher may arrive while the member still chooses who submits.
  const restrictionRef = useLatestRef(useRestrictedSubmissionInfo({ publisherSlug }));

  return async (submitter) => {
    const { canSubmit, restrictedInfo } = restrictionRef.current;
    if (canSubmit(submitter)) return true;
    await showAlertDialog({
      title: t('submissionRestricted'),
      message: restrictedInfo.restrictedMessage ?? t('submissionsRestrictedGeneric'),
    });
    return false;
  };
}
