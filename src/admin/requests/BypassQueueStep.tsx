import { useApiClient } from '@/core/AppContext';
import { decideAsSeen } from '@/core/requests/decideAsSeen';
import { t } from '@/core/texts/translations';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ConfirmStepFrame } from './ConfirmStepFrame';
import type { DeleteConfirmDialogProps } from './DeleteConfirmDialog';
import {
  clearAndLockProfile,
  deleteProfile,
  getAdminDeleteRequestForProfile,
  SUPPORT_REQUESTS,
} from './supportRequestApi';
import { useConfirmedAction } from './useConfirmedAction';

/** Does at once what the queue would do later. */
export function BypassQueueStep(props: DeleteConfirmDialogProps) {
  const { profile, deleteRequest, checklistInfo, onClose } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { isBusy, run } = useConfirmedAction(props);
  const { canBeDeleted } = checklistInfo;
  const { id, slug } = profile;
  const action = t(canBeDeleted ? 'delete' : 'clearAndLock');

  const remove = () => {
    const send = () =>
      canBeDeleted
        ? deleteProfile(apiClient, { profileId: id, deleteSubmissions: false })
        : clearAndLockProfile(apiClient, { slug });
    // A colleague may have called the request off: then the member keeps their profile.
    const decision = () =>
      decideAsSeen({
        thing: `${SUPPORT_REQUESTS}/of-${slug}`,
        seen: getStage(deleteRequest),
        wanted: 'done',
        read: async () => getStage(await getAdminDeleteRequestForProfile(apiClient, { slug })),
        send,
      });
    return run(decision, t(canBeDeleted ? 'profileDeleted' : 'profileCleared'));
  };

  return (
    <ConfirmStepFrame
      isBusy={isBusy}
      label={action}
      onClose={onClose}
      onConfirm={() => void remove()}
      title={t(canBeDeleted ? 'deleteProfileConfirmation' : 'clearAndLockConfirmation')}
    >
      <Text color={colors.destructiveFg} lineHeight={1.4} size={16}>
        {t('bypassQueueConfirm', { action: action.toLowerCase() })}
      </Text>
    </ConfirmStepFrame>
  );
}

/** The queue moves a request on by itself; what staff decide is whether it stands. */
function getStage(request: AdminProfileSupportRequest | null) {
  if (!request || request.requestStatus === 'canceled' || request.requestStatus === 'declined') return 'none';
  return request.requestStatus === 'processing_completed' ? 'done' : 'standing';
}
