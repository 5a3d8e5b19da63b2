import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { ArchiveIcon } from '@/ui/icons/ArchiveIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { UnarchiveIcon } from '@/ui/icons/UnarchiveIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';

/** What the owner of a submission's page does with it. */
export interface SubmissionActions {
  readonly onArchive: () => void;
  readonly onUnarchive: () => void;
  readonly onRequestCancel: () => void;
  readonly onDelete: () => void;
}

interface SubmissionActionsSheetProps extends SubmissionActions {
  readonly submission: Submission;
  readonly canEdit: boolean;
  readonly onReport: () => void;
  readonly onClose: () => void;
}

export function SubmissionActionsSheet(props: SubmissionActionsSheetProps) {
  const { submission, canEdit, onReport, onClose } = props;
  const { id, status, submitter, archivedDate } = submission;
  const { navigate } = useRouter();
  const edit = () => navigate(getSubmitRoute({ slug: submitter.slug, submissionId: id }));

  return (
    <ActionSheetModal cancelLabel={t('done')} onClose={onClose}>
      {canEdit ? (
        <ActionSheetItem icon={EditIcon} onSelect={edit}>
          {t('edit')}
        </ActionSheetItem>
      ) : null}
      {archivedDate ? (
        <ActionSheetItem icon={UnarchiveIcon} onSelect={props.onUnarchive}>
          {t('unarchive')}
        </ActionSheetItem>
      ) : (
        <ActionSheetItem icon={ArchiveIcon} onSelect={props.onArchive}>
          {t('archive')}
        </ActionSheetItem>
      )}
      {status === 'submitted' || status === 'accepted' ? (
        <ActionSheetItem icon={XThinIcon} onSelect={props.onRequestCancel}>
          {t('requestCancel')}
        </ActionSheetItem>
      ) : null}
      <ActionSheetItem icon={FlagOutlineIcon} onSelect={onReport}>
        {t('report')}
      </ActionSheetItem>
      {status === 'unfinished' ? (
        <ActionSheetItem destructive icon={XThinIcon} onSelect={props.onDelete}>
          {t('delete')}
        </ActionSheetItem>
      ) : null}
    </ActionSheetModal>
  );
}
