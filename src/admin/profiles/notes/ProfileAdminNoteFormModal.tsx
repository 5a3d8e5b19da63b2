import type { RequestState } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';

import type { ProfileAdminNote } from '../staffProfileApi';

export interface NoteFormValues {
  readonly noteText?: string;
}

interface ProfileAdminNoteFormModalProps {
  /** Null for a new one. */
  readonly editingNote: ProfileAdminNote | null;
  readonly requestState: RequestState<unknown>;
  /** Gives the failure that keeps the form open. */
  readonly onSaveNote: (values: NoteFormValues) => Promise<Error | null>;
  readonly onClose: () => void;
  readonly onChange: () => void;
}

export function ProfileAdminNoteFormModal(props: ProfileAdminNoteFormModalProps) {
  const { editingNote, requestState, onSaveNote, onClose, onChange } = props;
  return (
    <FormModal<NoteFormValues>
      autoComplete="off"
      defaultValues={{ noteText: editingNote?.note ?? '' }}
      noValidate
      onChange={onChange}
      onClose={onClose}
      onSubmit={onSaveNote}
      submitLabel={t('submit')}
      submitState={requestState}
      title={t(editingNote ? 'editNote' : 'addNote')}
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
