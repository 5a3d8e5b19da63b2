import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachmentPreviewModal } from '@/features/attachments/AttachmentPreviewModal';
import { SmallAttachmentCard } from '@/features/attachments/SmallAttachmentCard';
import type { Attachment } from '@/ui/media/attachments';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';
import { DarkTheme } from '@/ui/theme/themes';

import { AddJobAttachmentButton } from './AddJobAttachmentButton';
import type { EditableAttachmentsState } from './useEditableAttachmentsState';

interface EditableAttachmentsProps extends EditableAttachmentsState {
  readonly addButtonPosition?: 'top' | 'bottom';
}

/** Adds files to a job or to an application, and takes them away again. */
export function EditableAttachments(props: EditableAttachmentsProps) {
  const { existingAttachments, attachmentItems, onAddAttachments, onRemoveAttachment } = props;
  const { addButtonPosition = 'top' } = props;
  const [opened, setOpened] = useState<Attachment | AttachmentItem | null>(null);
  const items = [...existingAttachments, ...attachmentItems];

  const addButton = (
    <FileSelectTrigger
      acceptAll
      allowFilePicker
      multiple
      onSelect={(files) => void onAddAttachments(files)}
      subject="attachments"
    >
      {(open, busy) => <AddJobAttachmentButton onPress={open} selecting={busy} />}
    </FileSelectTrigger>
  );
  return (
    <View>
      {addButtonPosition === 'top' ? addButton : null}
      {items.length > 0 ? (
        <View style={styles.cards}>
          {items.map((item) => (
            <SmallAttachmentCard
              item={item}
              key={'attachment' in item ? item.attachment.id : item.id}
              onRemove={onRemoveAttachment}
              onView={setOpened}
            />
          ))}
        </View>
      ) : null}
      {addButtonPosition === 'bottom' ? addButton : null}
      {opened ? (
        <DarkTheme>
          <AttachmentPreviewModal
            attachment={'attachment' in opened ? opened.attachment : opened}
            onClose={() => setOpened(null)}
            previewImage={'attachment' in opened ? opened.previewImage : null}
          />
        </DarkTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 5, paddingLeft: 10 },
});
