import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AttachmentPreviewModal } from '@/features/attachments/AttachmentPreviewModal';
import { SmallAttachmentCard } from '@/features/attachments/SmallAttachmentCard';
import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';
import { DarkTheme } from '@/ui/theme/themes';

/** The room that the files take above the text. */
export const CHIPS_HEIGHT = 72;

interface AttachmentChipsProps {
  readonly items: readonly AttachmentItem[];
  readonly onRemove: (item: AttachmentItem) => void;
}

/** The files of a message that is being written. */
export function AttachmentChips({ items, onRemove }: AttachmentChipsProps) {
  const [opened, setOpened] = useState<AttachmentItem | null>(null);
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.content}
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        style={styles.chips}
      >
        {items.map((item) => (
          <SmallAttachmentCard item={item} key={item.attachment.id} onRemove={onRemove} onView={setOpened} />
        ))}
      </ScrollView>
      {opened ? (
        <DarkTheme>
          <AttachmentPreviewModal
            attachment={opened.attachment}
            onClose={() => setOpened(null)}
            previewImage={opened.previewImage}
          />
        </DarkTheme>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  chips: { position: 'absolute', top: 0, right: 0, left: 0, height: CHIPS_HEIGHT + 4 },
  content: { paddingLeft: 8 },
});
