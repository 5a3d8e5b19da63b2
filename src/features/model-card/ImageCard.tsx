import { StyleSheet, View } from 'react-native';

import { FadeIn } from '@/platform/FadeIn';
import { getContainedImageSize } from '@/ui/media/imageSizes';
import { ImageZoom } from '@/ui/media/ImageZoom';
import { useImageDimensions } from '@/ui/media/useImageDimensions';

interface ImageCardProps {
  readonly width: number;
  readonly height: number;
  readonly sourceUrl: string;
  readonly borderRadius?: number;
  readonly accessibilityLabel?: string;
  readonly onLoad?: () => void;
}

/** A picture to look into, as large as its box allows; it appears once its shape is known. */
export function ImageCard(props: ImageCardProps) {
  const { width, height, sourceUrl, borderRadius, accessibilityLabel, onLoad } = props;
  const natural = useImageDimensions({ imageUrl: sourceUrl });
  const isKnown = natural.width > 0 && natural.height > 0;
  const size = isKnown ? getContainedImageSize(natural.width, natural.height, width, height) : null;

  return (
    <View style={[styles.box, { width, height }]}>
      {size ? (
        <FadeIn style={{ ...size, borderRadius, overflow: 'hidden' }}>
          <ImageZoom
            {...size}
            accessibilityLabel={accessibilityLabel}
            maxScale={5}
            minScale={1}
            onLoad={onLoad}
            resizeMode="contain"
            uri={sourceUrl}
          />
        </FadeIn>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
