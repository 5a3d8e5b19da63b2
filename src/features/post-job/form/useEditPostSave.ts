import { useRef } from 'react';

import { t } from '@/core/texts/translations';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import type { FileChanges } from '@/features/jobs/inputs/attachments/fileChanges';
import type { JobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';

import { postJobFormWords } from '../postJobFormWords';
import type { EditPostStepProps } from '../steps/stepProps';
import {
  type EditPostChanges,
  type EditPostValues,
  findMissingValue,
  getEditPostChanges,
  getEditPostUpdates,
  hasPaymentChanged,
} from './editPostValues';

/** What those who applied have agreed to. */
type PostTerms = JobPaymentInfo & Pick<JobPost, 'timeline'>;

interface EditPostSave {
  /** The form's own record: it has what the member changes later, too. */
  readonly values: EditPostValues;
  /** Fails when a file did not arrive. */
  readonly finishFiles: () => Promise<FileChanges>;
  readonly saveForLater: boolean;
}

/** Gives what hands a changed post on, once the member knows what the change means to those who applied. */
export function useEditPostSave(jobPost: JobPost, onUpdate: EditPostStepProps['onUpdate']) {
  const [isSaving, run] = useAction(postJobFormWords.unableToSubmitForm);
  const triedRef = useRef<EditPostChanges | undefined>(undefined);
  const isCanceledRef = useRef(false);

  /** Tells whether the post has the changes. */
  const save = async ({ values, finishFiles, saveForLater }: EditPostSave): Promise<boolean> => {
    const mayGoOut = async (updates: JobPostUpdateValues, before: PostTerms) => {
      if (hasPaymentChanged(before, updates) && !(await confirm('payment'))) return false;
      if (before.timeline !== updates.timeline && !(await confirm('timeline'))) return false;

      const missing = saveForLater ? null : findMissingValue(updates);
      if (missing) void showAlertDialog(postJobFormWords.missing[missing]);
      return !missing;
    };
    const agreed = getEditPostUpdates(jobPost, values);
    if (!(await mayGoOut(agreed, jobPost))) return false;

    let isSaved = false;
    isCanceledRef.current = false;
    await run(async () => {
      const files = await finishFiles();
      if (isCanceledRef.current) return;
      const updates = getEditPostUpdates(jobPost, values); // the form has gone on while the files were on their way
      if (!(await mayGoOut(updates, agreed))) return;
      const changes = getEditPostChanges(jobPost, updates, values, triedRef.current);
      triedRef.current = changes;
      isSaved = await onUpdate({ ...changes, files, saveForLater });
      if (isSaved) triedRef.current = undefined;
    });
    return isSaved;
  };
  /** Lets go of what still waits for its files. */
  const cancel = () => {
    isCanceledRef.current = true;
  };
  return { save, isSaving, cancel };
}

function confirm(change: 'payment' | 'timeline'): Promise<boolean> {
  return showConfirmDialog({
    ...postJobFormWords.notes[change],
    confirmLabel: postJobFormWords.confirmUpdate,
    cancelLabel: t('cancel'),
  });
}
