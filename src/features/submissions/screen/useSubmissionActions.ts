import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { sendOrRefresh } from '@/core/requests/refusals';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { closeSubmissionScreens } from '@/domain/submissions/closeSubmissionScreens';
import { deleteSubmission } from '@/domain/submissions/deleteSubmission';
import type { Submission } from '@/domain/submissions/submission';
import { useRouter } from '@/navigation/router';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

import type { SubmissionActions } from '../header/SubmissionActionsSheet';
import { showSubmissionFailure } from '../showSubmissionFailure';

/** Who shows the page decides what becomes of it. */
export interface SubmissionPageOwner {
  readonly onSetArchived: (submissionId: number, archived: boolean) => Promise<void>;
  readonly onDeleted: (submissionId: number) => void;
}

interface ActionOptions extends SubmissionPageOwner {
  readonly submission: Submission;
  readonly refreshDetail: () => Promise<void>;
  readonly refresh: () => void;
}

interface PageActions extends SubmissionActions {
  /** The form that takes the submission back is open. */
  readonly isCanceling: boolean;
  readonly stopCanceling: () => void;
}

/** What a member can do with the submission before them. */
export function useSubmissionActions(options: ActionOptions): PageActions {
  const { submission, refreshDetail, refresh, onSetArchived, onDeleted } = options;
  const { id } = submission;
  const apiClient = useApiClient();
  const router = useRouter();
  const { colors } = useTheme();
  const [isCanceling, , startCanceling, closeForm] = useToggleState(false);

  const setArchived = async (archived: boolean) => {
    try {
      await onSetArchived(id, archived);
      if (!archived) await refreshDetail();
    } catch (error) {
      reportError(normalizeError(error));
    }
  };

  const deleteIt = async () => {
    const isSure = await showConfirmDialog({
      confirmLabel: t('deleteSubmission'),
      confirmColor: colors.destructiveFg,
    });
    if (!isSure) return;
    try {
      await sendOrRefresh(() => deleteSubmission(apiClient, id), refreshDetail);
    } catch (error) {
      const subject = `Problem deleting submission ${id}`;
      await showSubmissionFailure(submission, { error, router, subject });
      return;
    }
    closeSubmissionScreens(id);
    onDeleted(id);
  };

  return {
    isCanceling,
    stopCanceling: () => {
      closeForm();
      refresh();
    },
    onRequestCancel: startCanceling,
    onArchive: () => void setArchived(true),
    onUnarchive: () => void setArchived(false),
    onDelete: () => void deleteIt(),
  };
}
