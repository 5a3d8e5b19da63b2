import type { DimensionValue } from 'react-native';

import { CachedImage } from '@/platform/images';

import type { ImageAssetName } from './imageAssets';
import { useAssetUri } from './useAssetUri';

interface ImageAssetProps {
  readonly name: ImageAssetName;
  readonly width: DimensionValue;
  readonly height: DimensionValue;
  readonly resizeMode?: 'cover' | 'contain';
  readonly accessibilityLabel?: string;
  readonly onLoad?: () => void;
}

/** A picture that ships with the app. */
export function ImageAsset({ name, width, height, resizeMode = 'contain', ...imageProps }: ImageAssetProps) {
  const uri = useAssetUri(name);
  if (!uri) return null;
  return <CachedImage {...imageProps} resizeMode={resizeMode} source={{ uri }} style={{ width, height }} />;
}
