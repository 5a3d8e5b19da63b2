import { type StyleProp, View, type ViewStyle } from 'react-native';

import {
  getOverlaySize,
  SensitiveContentOverlay,
  type SensitiveContentOverlayProps,
} from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { VideoView } from '@/platform/video';
import type { Attachment } from '@/ui/media/attachments';
import { getPreviewRestart } from '@/ui/media/videoPreview';
import { darkColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

interface VideoThumbnailProps {
  readonly url: string;
  readonly width: number;
  readonly height: number;
  readonly style?: StyleProp<ViewStyle>;
  /** Where the preview starts. */
  readonly timeSeconds?: number;
  readonly playPreview?: boolean;
  readonly previewRate?: number;
  /** How long the preview runs before it starts again; the whole film when absent. */
  readonly previewDuration?: number;
}

/** A silent film that plays over and over, as a moving picture. */
export function VideoThumbnail(props: VideoThumbnailProps) {
  const { url, width, height, style, timeSeconds = 0 } = props;
  const { playPreview = false, previewRate = 1, previewDuration } = props;
  const { colors } = useTheme();

  return (
    <View style={[{ width, height }, style]}>
      <VideoView
        controls={false}
        loop={playPreview && !previewDuration}
        muted
        onError={(error) => console.log('Video preview error', error)}
        onProgress={(progress, seek) => {
          const restart = getPreviewRestart({ ...progress, timeSeconds, previewDuration });
          if (playPreview && restart !== null) seek(restart);
        }}
        playing={playPreview}
        rate={playPreview ? previewRate : 1}
        resizeMode="cover"
        startSeconds={timeSeconds}
        style={{ width: '100%', height: '100%', backgroundColor: colors.panel0 }}
        url={url}
      />
    </View>
  );
}

interface AttachmentVideoThumbnailProps extends VideoThumbnailProps {
  readonly attachment: Pick<Attachment, 'uuid' | 'hasSensitiveContent'>;
  readonly sensitiveContentOverlayProps?: Partial<SensitiveContentOverlayProps>;
}

/** A covered film is not even loaded. */
export function AttachmentVideoThumbnail(props: AttachmentVideoThumbnailProps) {
  const { attachment, sensitiveContentOverlayProps, ...thumbnailProps } = props;
  const { width, height } = thumbnailProps;
  const state = useSensitiveContentState({
    key: attachment.uuid,
    hasSensitiveContent: attachment.hasSensitiveContent,
  });
  const shown = state.alwaysShowSensitive || state.showSensitive;

  return (
    <View style={{ width, height }}>
      {!state.isSensitive || shown ? <VideoThumbnail {...thumbnailProps} /> : null}
      {state.isSensitive ? (
        <SensitiveContentOverlay
          content={attachment as Attachment}
          showSensitive={shown}
          size={getOverlaySize(width)}
          toggleShowSensitive={state.toggleShowSensitive}
          {...sensitiveContentOverlayProps}
          backgroundComponent={
            shown
              ? undefined
              : (sensitiveContentOverlayProps?.backgroundComponent ?? (
                  <View style={{ flex: 1, backgroundColor: darkColors.panel2, borderRadius: 10 }} />
                ))
          }
        />
      ) : null}
    </View>
  );
}
