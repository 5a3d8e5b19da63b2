import type { Ref } from 'react';
import type { ImageStyle, StyleProp, View } from 'react-native';

export interface CachedImageProps {
  readonly source: { readonly uri: string };
  readonly style?: StyleProp<ImageStyle>;
  /** "cover" unless said otherwise. */
  readonly resizeMode?: 'cover' | 'contain';
  /** The edge at which a picture stands that does not fill its box; the middle unless said otherwise. */
  readonly contentPosition?: 'left' | 'bottom';
  /** Gives all of the picture one colour. */
  readonly tintColor?: string;
  /** For browsers: big pictures are decoded without holding up the page. */
  readonly decoding?: 'async';
  /** Milliseconds in which the picture appears once it is loaded; without them it is there at once. */
  readonly fadeDuration?: number;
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

/** What there is to see in a picture, each from 0 to 1. */
export interface ImageTone {
  /** How much of it covers what lies below. */
  readonly opacity: number;
  /** How bright that is. */
  readonly brightness: number;
}
