import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import type { Attachment } from '@/ui/media/attachments';
import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';
import { useTheme } from '@/ui/theme/themes';

import { AttachmentPreview } from './AttachmentPreview';

const SIZE = 50;
/** Above and beside the tile, for a thumb on the remove button. */
const ROOM = 20;
/** Leaves the middle of the tile to the file. */
const REMOVE_SLOP = { top: 16, right: 17, bottom: 8, left: 7 };

interface SmallAttachmentCardProps<TItem> {
  /** A stored file, or one that is still uploading. */
  readonly item: TItem;
  readonly onView: (item: TItem) => void;
  readonly onRemove: (item: TItem) => void;
}

/** A small tile of a file that the member attached. */
export function SmallAttachmentCard<TItem extends Attachment | AttachmentItem>(
  props: SmallAttachmentCardProps<TItem>,
) {
  const { item, onView, onRemove } = props;
  const { colors } = useTheme();
  const { attachment, upload } = getFile(item);
  const isFailed = Boolean(upload?.error);

  return (
    <View style={styles.card}>
      <Pressable
        accessibilityLabel={attachment.filename}
        accessibilityRole="button"
        onPress={() => (isFailed ? onRemove(item) : onView(item))}
      >
        <AttachmentPreview
          attachment={attachment}
          height={SIZE}
          imageHeight={200}
          imageWidth={200}
          previewImage={upload?.previewImage}
          previewLoading={upload?.imageLoading}
          width={SIZE}
        />
        {isFailed ? (
          <View style={styles.cover}>
            <ErrorFilledIcon color={colors.destructiveFg} size={20} />
          </View>
        ) : null}
      </Pressable>
      <IconButton
        bg={colors.defaultButtonBg}
        box={20}
        color={colors.defaultButtonFg}
        hitSlop={REMOVE_SLOP}
        icon={XThickIcon}
        label={`${t('removeAttachment')}: ${attachment.filename}`}
        onPress={() => onRemove(item)}
        size={8}
        style={styles.remove}
      />
    </View>
  );
}

function getFile(item: Attachment | AttachmentItem) {
  return 'attachment' in item
    ? { attachment: item.attachment, upload: item }
    : { attachment: item, upload: null };
}

const styles = StyleSheet.create({
  card: { width: SIZE, height: SIZE, marginTop: ROOM, marginRight: ROOM },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#00000088',
    pointerEvents: 'none',
  },
  remove: { position: 'absolute', top: -3, right: -3 },
});
