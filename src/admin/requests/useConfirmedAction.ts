import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import type { DeleteConfirmDialogProps } from './DeleteConfirmDialog';
import { showFailure } from './showFailure';

type Owner = Pick<DeleteConfirmDialogProps, 'onConfirm' | 'onClose'>;

/** Runs what a step is for; the step closes when that worked, and stays as it is otherwise. */
export function useConfirmedAction({ onConfirm, onClose }: Owner) {
  const [{ loading }, actions] = useRequestReducer<null>();

  async function run(act: () => Promise<unknown>, doneText: string) {
    actions.start();
    try {
      await act();
      actions.success();
      onConfirm?.();
      onClose();
      showActionFeedback({ type: 'info', message: doneText });
    } catch (thrown) {
      const error = normalizeError(thrown);
      actions.fail(error);
      showFailure(error);
    }
  }
  return { isBusy: loading, run };
}
