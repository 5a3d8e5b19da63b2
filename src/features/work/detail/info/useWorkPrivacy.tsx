import { getApiUserErrorCode } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { sendOrRefresh } from '@/core/requests/refusals';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { refreshChangedWork } from '@/domain/works/refreshChangedWork';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import type { Work } from '@/domain/works/work';
import { getWorkThing, setWorksPrivacy } from '@/domain/works/workApi';
import { invalidateProfileWorksStoreState } from '@/domain/works/workCollectionStore';
import { useRouter } from '@/navigation/router';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface WorkPrivacyInputs {
  readonly work: Work;
  readonly includeLocked: boolean;
  /** Magazines were promised that nobody else has the work. */
  readonly hasExclusivityWarning: boolean;
  readonly onChanged?: () => void;
}

/** Gives the actions that show a work to everyone, or only to those who made it. Both ask first. */
export function useWorkPrivacy(inputs: WorkPrivacyInputs) {
  const { work, includeLocked, hasExclusivityWarning, onChanged } = inputs;
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { colors } = useTheme();
  const { id, slug, credits } = work;

  const setPrivacy = async (isPrivate: boolean) => {
    const send = () => setWorksPrivacy(apiClient, { ids: [id], isPrivate });
    await sendOrRefresh(
      () => change(`${getWorkThing(slug)}/privacy`, send),
      () => fetchAndUpdateWork({ apiClient, store, slug, includeLocked }),
    );
    await refreshChangedWork({ apiClient, store, slug, includeLocked, changes: { isPrivate } });
    // Portfolios hold either public photos or private ones.
    for (const { creditedProfile } of credits)
      store.setState((state) => invalidateProfileWorksStoreState(state, creditedProfile.slug));
    showActionFeedback({ type: 'info', message: t(isPrivate ? 'photoMadePrivate' : 'photoMadePublic') });
    onChanged?.();
  };
  const tellFailure = (error: unknown, subject: string) => {
    reportError(error);
    void showSupportAlert({ router, subject, path: `/works/${slug}` });
  };

  return {
    onPostWork: async () => {
      const isSure = await showConfirmDialog({
        confirmLabel: t('makePublic'),
        message: hasExclusivityWarning ? (
          <Text color={colors.warningBg} size={14}>
            {t('exclusivityPublishWarning')}
          </Text>
        ) : undefined,
      });
      if (!isSure) return;
      try {
        await setPrivacy(false);
      } catch (error) {
        if (getApiUserErrorCode(error) === 'publishWorkExclusivityViolation') {
          void showAlertDialog({
            title: t('photoCantBePublicYet'),
            message: t('photoCantBePublicYetDescription'),
          });
        } else {
          tellFailure(error, `Problem posting work ${slug}`);
        }
      }
    },
    onUnpostWork: async () => {
      if (!(await showConfirmDialog({ title: t('areYouSure'), confirmLabel: t('makePrivate') }))) return;
      try {
        await setPrivacy(true);
      } catch (error) {
        tellFailure(error, `Problem un-posting work ${slug}`);
      }
    },
  };
}
