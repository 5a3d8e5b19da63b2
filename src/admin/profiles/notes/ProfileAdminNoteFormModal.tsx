import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import type { ProfileAdminNote } from '@/domain/profile/staffProfileApi';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';

interface ProfileAdminNoteFormModalProps {
  readonly slug: string;
  /** Null for a new one. */
  readonly editingNote: ProfileAdminNote | null;
  /** A failure keeps the form open, with all that was written. */
  readonly onSave: (note: string) => Promise<void>;
  readonly onClose: () => void;
  readonly onChange: () => void;
}

export function ProfileAdminNoteFormModal(props: ProfileAdminNoteFormModalProps) {
  const { slug, editingNote, onSave, onClose, onChange } = props;
  const [submitState, send] = useSubmitRequest();
  return (
    <FormModal<{ readonly noteText?: string }>
      autoComplete="off"
      defaultValues={{ noteText: editingNote?.note ?? '' }}
      noValidate
      onChange={onChange}
      onClose={onClose}
      onSubmit={({ noteText }) => (noteText?.trim() ? send(() => onSave(noteText)) : null)}
      submitLabel={t('submit')}
      submitState={submitState}
      title={t(editingNote ? 'editNote' : 'addNote')}
      unsentAs={`admin-note/${slug}/${editingNote?.id ?? 'new'}`}
    >
      <Textarea
        accessibilityLabel={t('notes')}
        autoFocus
        minHeight={150}
        name="noteText"
        placeholder={t('enterNoteContent')}
        rows={3}
      />
    </FormModal>
  );
}
