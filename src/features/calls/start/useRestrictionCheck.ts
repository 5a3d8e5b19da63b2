import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { useRestrictedSubmissionInfo } from '@/domain/submissions/useRestrictedSubmissionInfo';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { ThemeType } from '@/ui/theme/themes';

/** Whether the publisher takes works from where the submitter lives. If not, the member has been told of it. */
export function useRestrictionCheck(publisherSlug: string, theme?: ThemeType) {
  const apiClient = useApiClient();
  const session = useSessionOrNull();
  // The publisher may arrive while the member still chooses who submits.
  const restrictionRef = useLatestRef(useRestrictedSubmissionInfo({ publisherSlug }));

  /** An organisation that somebody manages comes without its country, and its city's name may end with a state. */
  async function findCity(submitter: Profile): Promise<Profile> {
    const isViewer = isLoggedIn(session) && session.profile.id === submitter.id;
    const isKnown = isViewer || submitter.detail?.city || !restrictionRef.current.restrictedInfo.isRestricted;
    return isKnown ? submitter : fetchProfileDetail({ apiClient, slug: submitter.slug });
  }

  return async (submitter: Profile): Promise<boolean> => {
    const resident = await findCity(submitter);
    const { canSubmit, restrictedInfo } = restrictionRef.current;
    if (canSubmit(resident)) return true;
    await showAlertDialog({
      theme,
      title: t('submissionRestricted'),
      message: restrictedInfo.restrictedMessage ?? t('submissionsRestrictedGeneric'),
    });
    return false;
  };
}
