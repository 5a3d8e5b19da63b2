import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import {
  getOverlaySize,
  SensitiveContentOverlay,
  type SensitiveContentOverlayProps,
} from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { AttachmentIcon } from '@/ui/icons/AttachmentIcon';
import { PlayIcon } from '@/ui/icons/PlayIcon';
import { type Attachment, isImageFile, isTempAttachment, isVideoFile } from '@/ui/media/attachments';
import { FastImage } from '@/ui/media/FastImage';
import { getAttachmentImageUrl } from '@/ui/media/imageUrls';
import type { AttachmentPreviewImage } from '@/ui/media/useAttachmentUploader';
import { useImageDimensions } from '@/ui/media/useImageDimensions';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const BORDER = 1;
const SMALL_TILE = 120;

interface AttachmentPreviewProps {
  readonly attachment: Attachment;
  readonly width: number;
  readonly height: number;
  /** The rendition to ask for. */
  readonly imageWidth: number;
  readonly imageHeight: number;
  readonly previewImage?: AttachmentPreviewImage | null;
  readonly previewLoading?: boolean;
  readonly topOffset?: number;
  readonly label?: string;
  readonly disableBorder?: boolean;
  readonly sensitiveContentOverlayProps?: Partial<SensitiveContentOverlayProps>;
}

/** A tile with an attachment's picture, or with the kind of file it is. */
export function AttachmentPreview(props: AttachmentPreviewProps) {
  const { attachment, width, height, label, disableBorder = false, sensitiveContentOverlayProps } = props;
  const { colors } = useTheme();
  const inset = disableBorder ? 0 : BORDER;
  const inner = { width: width - 2 * inset, height: height - 2 * inset, radius: disableBorder ? 0 : 9 };
  const color = disableBorder ? colors.fg : colors.invertedFg;
  const imageUrl = getAttachmentPictureUrl(props);
  const sensitive = useSensitiveContentState({
    key: attachment.uuid,
    hasSensitiveContent: attachment.hasSensitiveContent,
  });

  return (
    <View
      style={[
        styles.tile,
        { width, height },
        disableBorder
          ? null
          : [styles.border, { borderColor: colors.divider, backgroundColor: colors.invertedBg }],
      ]}
    >
      {imageUrl ? (
        <TilePicture
          height={inner.height}
          imageUrl={imageUrl}
          radius={inner.radius}
          topOffset={props.topOffset}
          width={inner.width}
        />
      ) : (
        <FileKind {...props} color={color} />
      )}
      {label ? (
        <Text align="center" color={color} size={height < SMALL_TILE ? 10 : 12} weight={600}>
          {label}
        </Text>
      ) : null}
      {sensitive.isSensitive ? (
        <SensitiveContentOverlay
          containerStyle={{ borderRadius: inner.radius }}
          content={attachment}
          showSensitive={Boolean(sensitive.alwaysShowSensitive || sensitive.showSensitive)}
          size={getOverlaySize(width)}
          toggleShowSensitive={sensitive.toggleShowSensitive}
          {...sensitiveContentOverlayProps}
        />
      ) : null}
    </View>
  );
}

function getAttachmentPictureUrl(props: AttachmentPreviewProps): string | null {
  const { attachment, imageWidth, imageHeight, previewImage } = props;
  if (isTempAttachment(attachment) || !isImageFile(attachment.filename)) return previewImage?.url ?? null;
  return getAttachmentImageUrl(attachment.uuid, imageWidth, imageHeight, attachment.extension);
}

interface TilePictureProps {
  readonly imageUrl: string;
  readonly width: number;
  readonly height: number;
  readonly radius: number;
  readonly topOffset: number | undefined;
}

function TilePicture({ imageUrl, width, height, radius, topOffset }: TilePictureProps) {
  const shifted = typeof topOffset === 'number';
  const size = useImageDimensions({ imageUrl: shifted ? imageUrl : null });
  const frame: StyleProp<ViewStyle> = { width, height, borderRadius: radius, overflow: 'hidden' };
  if (shifted && !size.width && !size.failed) return <View style={frame} />;

  // Without its size the picture fills the area, as it does when it is wider.
  const drawnHeight = shifted ? (width * size.height) / size.width : height;
  const tall = shifted && drawnHeight >= height;
  return (
    <View style={frame}>
      <FastImage
        height={tall ? drawnHeight : height}
        resizeMode="cover"
        sourceUrl={imageUrl}
        style={tall ? { transform: [{ translateY: -topOffset * drawnHeight }] } : null}
        width={width}
      />
    </View>
  );
}

function FileKind(props: AttachmentPreviewProps & { readonly color: string }) {
  const { attachment, height, label, previewLoading, color } = props;
  const { colors } = useTheme();
  if (previewLoading) return null;

  if (isVideoFile(attachment.filename) && !isTempAttachment(attachment) && height >= 90) {
    const labelledSize = height < SMALL_TILE ? 12 : 16;
    return <PlayIcon color={color} size={label ? labelledSize : 14} />;
  }
  return (
    <>
      {height > 100 ? <AttachmentIcon color={colors.semiMuted} size={16} /> : null}
      <Text align="center" color={color} size={12} weight={600}>
        {attachment.extension.toUpperCase()}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
  border: { borderWidth: BORDER, borderRadius: 10 },
});
