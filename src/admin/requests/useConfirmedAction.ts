import { useStaffAction } from '@/member/staff/useStaffAction';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import type { DeleteConfirmDialogProps } from './DeleteConfirmDialog';

type Owner = Pick<DeleteConfirmDialogProps, 'onConfirm' | 'onClose'>;

/** Runs what a step is for; the step closes when that worked, and stays as it is otherwise. */
export function useConfirmedAction({ onConfirm, onClose }: Owner) {
  const [isBusy, send] = useStaffAction();
  const run = async (act: () => Promise<unknown>, doneText: string) => {
    if (!(await send(act))) return;
    onConfirm?.();
    onClose();
    showActionFeedback({ type: 'info', message: doneText });
  };
  return { isBusy, run };
}
