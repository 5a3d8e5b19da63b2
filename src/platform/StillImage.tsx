import { Image, type ImageSourcePropType } from 'react-native';

import type { StillImageProps } from './StillImage.types';

/** A small square picture of the app itself, made to be shown by the dozen: the phone decodes it once for all. */
export function StillImage({ source, size }: StillImageProps) {
  return (
    <Image fadeDuration={0} source={source as ImageSourcePropType} style={{ width: size, height: size }} />
  );
}
