import { useApiClient } from '@/core/AppContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ConfirmStepFrame } from './ConfirmStepFrame';
import type { DeleteConfirmDialogProps } from './DeleteConfirmDialog';
import { clearAndLockProfile, deleteProfile } from './supportRequestApi';
import { useConfirmedAction } from './useConfirmedAction';

/** Does at once what the queue would do later. */
export function BypassQueueStep(props: DeleteConfirmDialogProps) {
  const { profile, checklistInfo, onClose } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { isBusy, run } = useConfirmedAction(props);
  const { canBeDeleted } = checklistInfo;
  const { id, slug } = profile;

  const remove = () =>
    canBeDeleted
      ? run(() => deleteProfile(apiClient, { profileId: id, deleteSubmissions: false }), 'Profile deleted')
      : run(() => clearAndLockProfile(apiClient, { slug }), 'Profile cleared and locked');

  return (
    <ConfirmStepFrame
      isBusy={isBusy}
      label={canBeDeleted ? 'Delete' : 'Clear and Lock'}
      onClose={onClose}
      onConfirm={() => void remove()}
      title={canBeDeleted ? 'Delete Profile Confirmation' : 'Clear and Lock Confirmation'}
    >
      <Text color={colors.destructiveFg} lineHeight={1.4} size={16}>
        {`This will bypass the delete request processor and immediately ${canBeDeleted ? 'delete' : 'clear and lock'} the profile. Are you sure you want to proceed?`}
      </Text>
    </ConfirmStepFrame>
  );
}
