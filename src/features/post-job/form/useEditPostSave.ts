import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { FileChanges } from '@/features/jobs/inputs/attachments/fileChanges';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';

import { postJobFormWords } from '../postJobFormWords';
import type { EditPostStepProps } from '../steps/stepProps';
import {
  type EditPostValues,
  findMissingValue,
  getEditPostChanges,
  getEditPostUpdates,
  hasPaymentChanged,
} from './editPostValues';

interface EditPostSave {
  readonly values: EditPostValues;
  /** Fails when a file did not arrive. */
  readonly finishFiles: () => Promise<FileChanges>;
  readonly saveForLater: boolean;
}

/** Gives what hands a changed post on, once the member knows what the change means to those who applied. */
export function useEditPostSave(jobPost: JobPost, onUpdate: EditPostStepProps['onUpdate']) {
  const [isSaving, run] = useAction(postJobFormWords.unableToSubmitForm);

  /** Tells whether the post has the changes. */
  const save = async ({ values, finishFiles, saveForLater }: EditPostSave): Promise<boolean> => {
    const updates = getEditPostUpdates(jobPost, values);
    if (hasPaymentChanged(jobPost, updates) && !(await confirm('payment'))) return false;
    if (jobPost.timeline !== updates.timeline && !(await confirm('timeline'))) return false;

    const missing = saveForLater ? null : findMissingValue(jobPost, updates);
    if (missing) {
      void showAlertDialog(postJobFormWords.missing[missing]);
      return false;
    }
    let isSaved = false;
    await run(async () => {
      const files = await finishFiles();
      isSaved = await onUpdate({ ...getEditPostChanges(jobPost, updates, values), files, saveForLater });
    });
    return isSaved;
  };
  return { save, isSaving };
}

function confirm(change: 'payment' | 'timeline'): Promise<boolean> {
  return showConfirmDialog({
    ...postJobFormWords.notes[change],
    confirmLabel: postJobFormWords.confirmUpdate,
    cancelLabel: t('cancel'),
  });
}
