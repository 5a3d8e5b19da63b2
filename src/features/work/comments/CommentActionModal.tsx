import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { removeOnce } from '@/core/requests/refusals';
import type { Session } from '@/core/session/session';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { canDeleteComment } from '@/domain/profile/permissions';
import type { Comment } from '@/domain/works/comment';
import type { Work } from '@/domain/works/work';
import { deleteWorkComment } from '@/domain/works/workCommentApi';
import { copyText } from '@/platform/clipboard';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

import { refreshWorkComments } from './refreshWorkComments';
import type { WorkCommentsActions } from './useWorkComments';

interface CommentActionModalProps {
  readonly session: Session;
  readonly work: Work;
  readonly comment: Comment;
  readonly commentsReqActions: WorkCommentsActions;
  /** Tells what went wrong once the comments are closed. */
  readonly tellUnseen: (message: string) => void;
  readonly onClose: () => void;
  readonly onReport: () => void;
}

/** What else a member can do with a comment. */
export function CommentActionModal(props: CommentActionModalProps) {
  const { session, work, comment, commentsReqActions, tellUnseen, onClose, onReport } = props;
  const apiClient = useApiClient();
  const store = useStore();
  const { theme, colors } = useTheme();
  const { slug } = work;

  const copy = async () => {
    const isCopied = await copyText(`${comment.profile.fullName}: ${comment.body}`);
    if (isCopied) showActionFeedback({ type: 'info', message: t('commentCopied') });
  };

  const refresh = () => refreshWorkComments({ apiClient, store, slug });
  const deleteComment = async () => {
    await removeOnce(
      () => deleteWorkComment(apiClient, { workSlug: slug, commentId: comment.id }),
      async () => (await refresh()).some(({ id }) => id === comment.id),
    ).catch((error: unknown) => {
      tellUnseen(t('commentNotDeleted'));
      throw error;
    });
    await refresh();
    showActionFeedback({ type: 'info', message: t('commentDeleted') });
  };
  const askToDelete = () =>
    showConfirmDialog({
      theme,
      title: t('areYouSure'),
      message: t('deleteConfirm'),
      confirmLabel: t('deleteComment'),
      confirmColor: colors.destructiveFg,
      onConfirm: () =>
        deleteComment().catch((error: unknown) => commentsReqActions.fail(normalizeError(error))),
    });

  return (
    <ActionSheetModal onClose={onClose}>
      <ActionSheetItem icon={CopyIcon} onSelect={() => void copy()}>
        {t('copy')}
      </ActionSheetItem>
      <ActionSheetItem icon={FlagOutlineIcon} onSelect={onReport}>
        {t('report')}
      </ActionSheetItem>
      {comment.id > 0 && canDeleteComment(session, comment, work) ? (
        <ActionSheetItem destructive icon={TrashOutlineIcon} onSelect={() => void askToDelete()}>
          {t('delete')}
        </ActionSheetItem>
      ) : null}
    </ActionSheetModal>
  );
}
