import type { Ref } from 'react';
import type { ImageStyle, StyleProp, View } from 'react-native';

export interface CachedImageProps {
  readonly source: { readonly uri: string };
  readonly style?: StyleProp<ImageStyle>;
  /** "cover" unless said otherwise. */
  readonly resizeMode?: 'cover' | 'contain';
  /** For browsers: big pictures are decoded without holding up the page. */
  readonly decoding?: 'async';
  /** Empty or absent for a picture that only decorates. */
  readonly accessibilityLabel?: string;
  readonly onLoad?: () => void;
  readonly onError?: (error: Error) => void;
  readonly ref?: Ref<View>;
}

export interface ImageSize {
  readonly width: number;
  readonly height: number;
}
