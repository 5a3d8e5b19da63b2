import type { Profile } from '@/domain/profile/profile';
import type {
  AdminProfileSupportRequest,
  DeleteProfileInfo,
} from '@/features/account-deletion/supportRequest';

import { AddDeleteRequestStep } from './AddDeleteRequestStep';
import { BypassQueueStep } from './BypassQueueStep';

export interface DeleteConfirmDialogProps {
  readonly profile: Profile;
  readonly checklistInfo: DeleteProfileInfo;
  readonly deleteRequest: AdminProfileSupportRequest | null;
  readonly onClose: () => void;
  /** Told once it is done. */
  readonly onConfirm?: () => void;
}

/** The last question: put the profile into the queue or, where it is there already, not wait for that. */
export function DeleteConfirmDialog(props: DeleteConfirmDialogProps) {
  return props.deleteRequest ? <BypassQueueStep {...props} /> : <AddDeleteRequestStep {...props} />;
}
