import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getProfileModelDigitalVideoUrl } from '@/domain/measurements/modelDigitals';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import { AttachmentPreviewModal } from '@/features/attachments/AttachmentPreviewModal';
import { AttachmentVideoThumbnail } from '@/features/attachments/VideoThumbnail';
import type { Attachment } from '@/ui/media/attachments';
import { getAttachmentImageUrl } from '@/ui/media/imageUrls';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchDigitals, MODEL } from './samples';

const TILE = { width: 110, height: 110, imageWidth: 400, imageHeight: 400 };
const SMALL_TILE = { width: 66, height: 66, imageWidth: 200, imageHeight: 200 };
const walkUrl = getProfileModelDigitalVideoUrl(MODEL, 'walk_video');

/** Files that the service has: as tiles, opened, and as moving pictures. */
export function Attachments() {
  return (
    <Sample load={fetchDigitals}>
      {(digitals) => {
        const [picture] = digitals.flatMap(({ attachment }) => attachment ?? []);
        return picture ? <StoredFiles picture={picture} /> : null;
      }}
    </Sample>
  );
}

function getFiles(picture: Attachment): Readonly<Record<string, Attachment>> {
  return {
    Picture: picture,
    'Covered picture': { ...picture, uuid: `${picture.uuid}-covered`, hasSensitiveContent: true },
    Contract: { ...picture, uuid: 'contract', filename: 'contract.pdf', extension: 'pdf' },
    Film: { ...picture, uuid: 'film', filename: 'walk.mp4', extension: 'mp4' },
    'Covered film': {
      ...picture,
      uuid: 'covered-film',
      filename: 'walk.mp4',
      extension: 'mp4',
      hasSensitiveContent: true,
    },
  };
}

function StoredFiles({ picture }: { readonly picture: Attachment }) {
  const [opened, setOpened] = useState<Attachment | null>(null);
  const files = getFiles(picture);

  return (
    <View style={styles.page}>
      <Example inRow name="stored files; a press opens them">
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
      </Example>
      <Example inRow name="small, with a label, without a frame">
        {['Picture', 'Contract', 'Film'].map((name) => (
          <AttachmentPreview {...SMALL_TILE} attachment={files[name]!} key={name} />
        ))}
        <AttachmentPreview {...TILE} attachment={files.Contract!} label="Release" />
        <AttachmentPreview {...TILE} attachment={files.Film!} disableBorder label="Walk" />
        <AttachmentPreview {...TILE} attachment={picture} disableBorder height={60} topOffset={0.1} />
      </Example>
      <Example inRow name="moving pictures: playing, still, covered">
        {[files.Film!, files.Film!, files['Covered film']!].map((attachment, index) => (
          <AttachmentVideoThumbnail
            attachment={attachment}
            height={165}
            key={index}
            playPreview={index !== 1}
            previewDuration={2}
            timeSeconds={0.5}
            url={walkUrl}
            width={110}
          />
        ))}
      </Example>
      {opened ? (
        <AttachmentPreviewModal
          attachment={opened}
          downloadUrl={getAttachmentImageUrl(picture.uuid, 1200, 1200)}
          videoUrl={opened.extension === 'mp4' ? walkUrl : null}
          onClose={() => setOpened(null)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 24 } });
