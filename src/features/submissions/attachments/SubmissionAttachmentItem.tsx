import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionAttachmentItem as AttachmentItem } from '@/domain/submissions/attachmentItems';
import { AttachmentPreviewModal } from '@/features/attachments/AttachmentPreviewModal';
import { IconButton } from '@/ui/controls/IconButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { DownloadIcon } from '@/ui/icons/DownloadIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';
import { formatBytes, isImageFile } from '@/ui/media/attachments';
import { useFileDownloader } from '@/ui/media/useFileDownloader';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import {
  getSubmissionAttachmentDownloadUrl,
  type SubmissionAttachmentType,
} from './getSubmissionAttachmentDownloadUrl';

const PURPOSE_LABELS = {
  modelRelease: 'modelRelease',
  photoRelease: 'photographyRelease',
  otherDoc: null,
} as const;

interface SubmissionAttachmentItemProps {
  readonly submissionId: number;
  readonly item: AttachmentItem;
  readonly type: SubmissionAttachmentType;
  readonly onRemove?: () => void;
}

/** One document: pictures open, others are saved. */
export function SubmissionAttachmentItem(props: SubmissionAttachmentItemProps) {
  const { submissionId, item, type, onRemove } = props;
  const { attachment, isTemp, error } = item;
  const { filename, filesize } = attachment;
  const { colors } = useTheme();
  const downloadFile = useFileDownloader();
  const [isOpen, setIsOpen] = useState(false);
  const downloadUrl = getSubmissionAttachmentDownloadUrl(submissionId, attachment.id, type);

  const download = () => {
    if (downloadUrl) void downloadFile(downloadUrl, { filename });
  };

  return (
    <View style={isTemp && !error && styles.faint}>
      <View style={styles.row}>
        <View style={styles.mark}>
          <AttachmentMark item={item} onDownload={download} />
        </View>
        <Pressable
          accessibilityLabel={filename}
          accessibilityRole="button"
          onPress={() => (isImageFile(filename) ? setIsOpen(true) : download())}
          style={({ pressed }) => [styles.file, pressed && styles.faint]}
        >
          <View style={[styles.badge, { backgroundColor: colors.panel2 }]}>
            <Text center numberOfLines={1} size={11} weight={600}>
              {attachment.extension.toUpperCase()}
            </Text>
          </View>
          <AttachmentName attachment={attachment} />
          <Text align="right" color={colors.mutedText} size={12} style={styles.size}>
            {formatBytes(filesize)}
          </Text>
        </Pressable>
        {onRemove ? (
          <IconButton
            box={32}
            color={colors.semiMuted}
            icon={XThinIcon}
            label={`${t('delete')}: ${filename}`}
            onPress={onRemove}
            size={12}
          />
        ) : null}
      </View>
      {error ? (
        <Alert says={t('somethingWentWrong')} style={[styles.error, { backgroundColor: colors.panel1 }]}>
          <Text size={14} weight={600}>
            {t('somethingWentWrong')}
          </Text>
          <Text color={colors.mutedText} size={12}>
            {getFriendlyErrorInfo(error).message}
          </Text>
        </Alert>
      ) : null}
      {isOpen ? (
        <DarkTheme>
          <AttachmentPreviewModal
            attachment={attachment}
            downloadUrl={downloadUrl}
            onClose={() => setIsOpen(false)}
          />
        </DarkTheme>
      ) : null}
    </View>
  );
}

function AttachmentMark({
  item,
  onDownload,
}: {
  readonly item: AttachmentItem;
  readonly onDownload: () => void;
}) {
  const { colors } = useTheme();
  if (item.error) return <ErrorFilledIcon color={colors.destructiveFg} size={18} />;
  if (item.isTemp) return <Spinner2 size={16} />;
  return (
    <IconButton
      color={colors.semiMuted}
      icon={DownloadIcon}
      label={`${t('download')}: ${item.attachment.filename}`}
      onPress={onDownload}
      size={18}
    />
  );
}

function AttachmentName({ attachment: { purpose, filename } }: Pick<AttachmentItem, 'attachment'>) {
  const { colors } = useTheme();
  const label = PURPOSE_LABELS[purpose];
  return (
    <Text numberOfLines={2} size={12} style={styles.name} weight={500}>
      {label ? t(label) : filename}
      {label ? (
        <Text color={colors.mutedText} size={11} weight={400}>
          {`\u00a0·\u00a0${filename}`}
        </Text>
      ) : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  faint: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 10 },
  mark: { width: 20, alignItems: 'center' },
  file: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  badge: { minWidth: 40, maxWidth: 80, paddingVertical: 4, paddingHorizontal: 6, borderRadius: 6 },
  name: { flex: 1 },
  size: { width: 80 },
  error: { gap: 4, marginBottom: 10, padding: 12, borderRadius: 10 },
});
