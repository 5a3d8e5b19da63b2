import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getProfileModelDigitalVideoUrl } from '@/domain/modelDigitals';
import type { ProfileModelDigital } from '@/features/profile/profile';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { AttachmentPreview } from '@/ui/media/AttachmentPreview';
import { AttachmentPreviewModal } from '@/ui/media/AttachmentPreviewModal';
import { type Attachment, formatBytes } from '@/ui/media/attachments';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { getAttachmentImageUrl } from '@/ui/media/imageUrls';
import { type AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';
import { Text } from '@/ui/theme/Text';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchDigitals, MODEL } from './samples';

const TILE = { width: 110, height: 110, imageWidth: 400, imageHeight: 400 };

export function Attachments() {
  return (
    <>
      <Example name="uploads">
        <Uploads />
      </Example>
      <Example name="stored files">
        <Sample load={fetchDigitals}>{(digitals) => <StoredFiles digitals={digitals} />}</Sample>
      </Example>
    </>
  );
}

function Uploads() {
  const { attachmentItems, onAddAttachments, onRemoveAttachmentItem } = useAttachmentUploader();
  return (
    <View style={styles.column}>
      <FileSelectTrigger
        acceptAll
        allowCameraCapture
        allowFilePicker
        multiple
        onSelect={(files) => void onAddAttachments(files)}
      >
        {(open, isBusy) => (
          <SimpleButton loading={isBusy} onPress={open} style="outline">
            Add files
          </SimpleButton>
        )}
      </FileSelectTrigger>
      {attachmentItems.map((item) => (
        <View key={item.attachment.id} style={styles.upload}>
          <AttachmentPreview
            {...TILE}
            attachment={item.attachment}
            previewImage={item.previewImage}
            previewLoading={item.imageLoading}
          />
          <View style={styles.name}>
            <Text numberOfLines={2} weight={500}>
              {item.attachment.filename}
            </Text>
            <Text>{`${formatBytes(item.attachment.filesize)} · ${getStatus(item)}`}</Text>
            <UnderlineButton onPress={() => onRemoveAttachmentItem(item)}>
              {item.uploadInfo ? 'Remove' : 'Cancel upload'}
            </UnderlineButton>
          </View>
          {getStatus(item) === 'Uploading' ? <Spinner2 /> : null}
        </View>
      ))}
    </View>
  );
}

function getStatus({ error, uploadInfo }: AttachmentItem) {
  if (error) return 'Failed';
  return uploadInfo ? 'Uploaded' : 'Uploading';
}

function StoredFiles({ digitals }: { readonly digitals: readonly ProfileModelDigital[] }) {
  const [opened, setOpened] = useState<Attachment | null>(null);
  const [picture] = digitals.flatMap(({ attachment }) => attachment ?? []);
  if (!picture) return null;

  const files: Readonly<Record<string, Attachment>> = {
    Picture: picture,
    'Covered picture': { ...picture, uuid: `${picture.uuid}-covered`, hasSensitiveContent: true },
    Contract: { ...picture, uuid: 'contract', filename: 'contract.pdf', extension: 'pdf' },
    Film: { ...picture, uuid: 'film', filename: 'walk.mp4', extension: 'mp4' },
  };
  return (
    <View style={styles.tiles}>
      {Object.entries(files).map(([name, attachment]) => (
        <Pressable
          accessibilityLabel={name}
          accessibilityRole="link" // the cover has buttons of its own
          key={name}
          onPress={() => setOpened(attachment)}
        >
          <AttachmentPreview {...TILE} attachment={attachment} />
        </Pressable>
      ))}
      {opened ? (
        <AttachmentPreviewModal
          attachment={opened}
          downloadUrl={getAttachmentImageUrl(picture.uuid, 1200, 1200)}
          videoUrl={opened.extension === 'mp4' ? getProfileModelDigitalVideoUrl(MODEL, 'walk_video') : null}
          onClose={() => setOpened(null)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  upload: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, alignItems: 'flex-start', gap: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
