import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FadeIn } from '@/platform/FadeIn';
import { FastImage } from '@/ui/media/FastImage';
import { getContainedImageSize } from '@/ui/media/imageSizes';
import { ImageZoom } from '@/ui/media/ImageZoom';
import { useImageDimensions } from '@/ui/media/useImageDimensions';

interface ImageCardProps {
  readonly width: number;
  readonly height: number;
  readonly sourceUrl: string;
  /** The same picture, small and soon there: it stands in until the large one has loaded. */
  readonly previewUrl?: string;
  readonly borderRadius?: number;
  readonly accessibilityLabel?: string;
  readonly onLoad?: () => void;
}

/** A picture to look into, as large as its box allows; it appears once its shape is known. */
export function ImageCard(props: ImageCardProps) {
  const { width, height, sourceUrl, previewUrl, borderRadius, accessibilityLabel, onLoad } = props;
  const natural = useImageDimensions({ imageUrl: sourceUrl });
  const preview = useImageDimensions({ imageUrl: previewUrl });
  const [isLoaded, setIsLoaded] = useState(false);
  const shape = natural.width > 0 && natural.height > 0 ? natural : preview;
  const isKnown = shape.width > 0 && shape.height > 0;
  const size = isKnown ? getContainedImageSize(shape.width, shape.height, width, height) : null;

  return (
    <View style={[styles.box, { width, height }]}>
      {size ? (
        <FadeIn style={{ ...size, borderRadius, overflow: 'hidden' }}>
          {previewUrl && !isLoaded ? (
            <View style={styles.preview}>
              <FastImage {...size} sourceUrl={previewUrl} />
            </View>
          ) : null}
          <ImageZoom
            {...size}
            accessibilityLabel={accessibilityLabel}
            listAxis="x"
            onLoad={() => {
              setIsLoaded(true);
              onLoad?.();
            }}
            uri={sourceUrl}
          />
        </FadeIn>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  preview: { position: 'absolute', pointerEvents: 'none' },
});
