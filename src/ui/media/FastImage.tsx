import type { ComponentProps } from 'react';
import { Animated, type DimensionValue, type ImageStyle, type StyleProp } from 'react-native';

import { CachedImage } from '@/platform/images';

type CachedImageProps = ComponentProps<typeof CachedImage>;

interface FastImageProps extends Omit<CachedImageProps, 'source' | 'style'> {
  readonly sourceUrl: string;
  readonly width: DimensionValue;
  readonly height: DimensionValue;
  readonly style?: StyleProp<ImageStyle>;
}

/** A network picture from the device's cache. */
export function FastImage({ sourceUrl, width, height, style, ...imageProps }: FastImageProps) {
  return <CachedImage {...imageProps} source={{ uri: sourceUrl }} style={[{ width, height }, style]} />;
}

/** The same picture with a style that takes animated values, such as a fading opacity. */
export const AnimatedFastImage = Animated.createAnimatedComponent(CachedImage);
