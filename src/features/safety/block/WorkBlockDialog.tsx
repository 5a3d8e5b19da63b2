import { useApiClient } from '@/core/AppContext';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { refreshChangedWork } from '@/domain/works/refreshChangedWork';
import type { Work } from '@/domain/works/work';
import { isSubmissionCollection } from '@/domain/works/workCollectionStore';
import { useRouter } from '@/navigation/router';
import { ConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
import { useTheme } from '@/ui/theme/themes';

import { setWorkBlocked } from './blockApi';

interface WorkBlockDialogProps {
  readonly work: Work;
  readonly collectionId: string | null;
  readonly onClose: () => void;
}

export function WorkBlockDialog({ work, collectionId, onClose }: WorkBlockDialogProps) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { profile } = useLoggedInSession();
  const { colors } = useTheme();
  const { slug } = work;
  const isBlocked = work.blockStatus === 'blockedByViewer';

  const change = async () => {
    await setWorkBlocked(apiClient, { viewerSlug: profile.slug, workSlug: slug, isBlocked: !isBlocked });
    await refreshChangedWork({
      apiClient,
      store,
      slug,
      includeLocked: collectionId !== null && isSubmissionCollection(collectionId),
      changes: { blockStatus: isBlocked ? null : 'blockedByViewer' },
    });
    showActionFeedback({ type: 'info', message: t(isBlocked ? 'photoUnblocked' : 'photoBlocked') });
  };

  const toggle = async () => {
    try {
      await change();
    } catch (error) {
      reportError(error);
      void showSupportAlert({
        router,
        subject: `Problem ${isBlocked ? 'unblocking' : 'blocking'} work ${slug}`,
        path: `/works/${slug}`,
      });
    }
    onClose();
  };

  return (
    <ConfirmDialog
      confirmColor={colors.destructiveFg}
      confirmLabel={t(isBlocked ? 'unblockPhoto' : 'blockPhoto')}
      onCancel={onClose}
      onConfirm={toggle}
      title={t(isBlocked ? 'unblockPhotoQuestion' : 'blockPhotoQuestion')}
    />
  );
}
