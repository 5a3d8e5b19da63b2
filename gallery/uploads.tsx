import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SignedUploadUrl } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { NiceError } from '@/ui/loading/NiceError';
import { formatBytes } from '@/ui/media/attachments';
import { FastImage } from '@/ui/media/FastImage';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { getAttachmentImageUrl } from '@/ui/media/imageUrls';
import type { PickedFile } from '@/ui/media/pickedFile';
import { type AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const TILE = { width: 80, height: 80, imageWidth: 200, imageHeight: 200 };

/** Files on their way to the service, as messages, jobs and portfolios send them. */
export function Uploads() {
  return (
    <>
      <Example name="any files, several at once">
        <Files />
      </Example>
      <Example name="one photo, with its progress">
        <Photo />
      </Example>
    </>
  );
}

function Files() {
  const { attachmentItems, onAddAttachments, onRemoveAttachmentItem } = useAttachmentUploader();
  return (
    <View style={styles.column}>
      <FileSelectTrigger
        acceptAll
        allowCameraCapture
        allowFilePicker
        multiple
        onSelect={(files) => void onAddAttachments(files)}
        subject="files"
      >
        {(open, isBusy) => (
          <SimpleButton loading={isBusy} onPress={open} style="outline">
            Add files
          </SimpleButton>
        )}
      </FileSelectTrigger>
      {attachmentItems.map((item) => (
        <View key={item.attachment.id} style={styles.file}>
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
            <UnderlineButton height={24} onPress={() => onRemoveAttachmentItem(item)} textSize={14}>
              {getStatus(item) === 'Uploading' ? 'Cancel upload' : 'Remove'}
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

type PhotoState =
  | { readonly step: 'none' }
  | { readonly step: 'sending'; readonly percent: number }
  | { readonly step: 'failed'; readonly error: Error; readonly file: PickedFile }
  | { readonly step: 'stored'; readonly url: string };

const toPhotoState = (target: SignedUploadUrl | null): PhotoState =>
  target
    ? { step: 'stored', url: getAttachmentImageUrl(target.uuid, 600, 600, target.extension) }
    : { step: 'none' };

function Photo() {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [photo, setPhoto] = useState<PhotoState>({ step: 'none' });
  const abort = useRef<() => void>(undefined);

  const send = async (file: PickedFile) => {
    setPhoto({ step: 'sending', percent: 0 });
    const upload = apiClient.signedUpload(file, {
      onProgress: ({ loaded, total }) =>
        setPhoto({ step: 'sending', percent: Math.round((100 * loaded) / total) }),
    });
    abort.current = upload.abort;
    try {
      setPhoto(toPhotoState(await upload.response));
    } catch (error) {
      setPhoto({ step: 'failed', error: error as Error, file });
    }
  };

  if (photo.step === 'sending') {
    return (
      <View style={styles.column}>
        <Text>{`Sending, ${photo.percent}%`}</Text>
        <ProgressBar fill="gradient" height={5} percent={photo.percent} />
        <UnderlineButton onPress={() => abort.current?.()}>Stop sending</UnderlineButton>
      </View>
    );
  }
  return (
    <View style={styles.column}>
      {photo.step === 'failed' ? (
        <NiceError
          buttonLabel="Send again"
          colors={colors}
          error={photo.error}
          onButtonPress={() => void send(photo.file)}
        />
      ) : null}
      {photo.step === 'stored' ? (
        <FastImage
          accessibilityLabel="The stored photo"
          height={200}
          resizeMode="contain"
          sourceUrl={photo.url}
          width="100%"
        />
      ) : null}
      <FileSelectTrigger accept="image/*" onSelect={([file]) => file && void send(file)} subject="photo">
        {(open) => (
          <SimpleButton onPress={open} style="outline">
            Choose a photo
          </SimpleButton>
        )}
      </FileSelectTrigger>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  file: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, alignItems: 'flex-start', gap: 4 },
});
