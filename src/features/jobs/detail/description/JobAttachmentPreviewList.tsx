import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { config } from '@/core/settings/config';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import { AttachmentPreviewModal } from '@/features/attachments/AttachmentPreviewModal';
import { type Attachment, isImageFile, isTempAttachment, isVideoFile } from '@/ui/media/attachments';
import { useFileDownloader } from '@/ui/media/useFileDownloader';
import { DarkTheme } from '@/ui/theme/themes';

const PICTURE_SIZE = 600;

/** Also the files of the post's contracts are found under its slug. */
function getJobPostAttachmentUrl(jobPostSlug: string, attachmentId: number): string {
  const path = apiPath`/v2/job-posts/${jobPostSlug}/attachments/${attachmentId}`;
  return `${config.apiUrl}/api${path}?download=true`;
}

interface JobAttachmentPreviewListProps {
  readonly jobPostSlug: string;
  readonly attachments: readonly Attachment[];
  readonly onRefreshAttachments?: () => void;
  readonly itemWidth?: number;
  readonly itemHeight?: number;
}

/** The files of a job post or a contract: pictures and films open, others are saved. */
export function JobAttachmentPreviewList(props: JobAttachmentPreviewListProps) {
  const { jobPostSlug, attachments, onRefreshAttachments, itemWidth = 100, itemHeight = 130 } = props;
  const [opened, setOpened] = useState<Attachment | null>(null);
  const download = useFileDownloader();
  const sensitiveContentOverlayProps = { onRefreshContent: onRefreshAttachments };

  const open = (attachment: Attachment) => {
    const { id, filename } = attachment;
    if (isImageFile(filename) || isVideoFile(filename)) setOpened(attachment);
    else if (!isTempAttachment(attachment)) {
      void download(getJobPostAttachmentUrl(jobPostSlug, id), { filename });
    }
  };

  return (
    <View style={styles.tiles}>
      {attachments.map((attachment) => (
        <Pressable
          accessibilityLabel={attachment.filename}
          accessibilityRole="button"
          key={attachment.id}
          onPress={() => open(attachment)}
        >
          <AttachmentPreview
            attachment={attachment}
            height={itemHeight}
            imageHeight={PICTURE_SIZE}
            imageWidth={PICTURE_SIZE}
            sensitiveContentOverlayProps={sensitiveContentOverlayProps}
            width={itemWidth}
          />
        </Pressable>
      ))}
      {opened ? (
        <DarkTheme>
          <AttachmentPreviewModal
            attachment={opened}
            downloadUrl={getJobPostAttachmentUrl(jobPostSlug, opened.id)}
            onClose={() => setOpened(null)}
            sensitiveContentOverlayProps={sensitiveContentOverlayProps}
          />
        </DarkTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
