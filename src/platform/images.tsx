import { Image } from 'expo-image';
import type { Ref } from 'react';
import { Image as NativeImage } from 'react-native';

import type { CachedImageProps, ImageSize, ImageTone } from './images.types';

/** A network picture, kept on the device once it was loaded. */
export function CachedImage(props: CachedImageProps) {
  const {
    source,
    style,
    resizeMode = 'cover',
    fadeDuration,
    accessibilityLabel,
    onLoad,
    onError,
    ref,
  } = props;
  return (
    <Image
      accessibilityLabel={accessibilityLabel}
      cachePolicy="memory-disk" // what the member scrolls back to is there at once
      contentFit={resizeMode}
      contentPosition={props.contentPosition}
      onError={({ error }) => onError?.(new Error(error))}
      onLoad={onLoad}
      recyclingKey={source.uri}
      ref={ref as Ref<unknown> as Ref<Image>} // callers animate or measure it, as they would a view
      source={source}
      style={style}
      tintColor={props.tintColor}
      transition={fadeDuration}
    />
  );
}

/** Loads a picture ahead of its use. */
export async function prefetchImage(url: string): Promise<void> {
  if (!(await Image.prefetch(url))) throw new Error(`Unable to load ${url}`);
}

/** The size in pixels of a picture on the network or on the device. */
export async function getImageSize(url: string): Promise<ImageSize> {
  // Reads only the beginning of the file: a camera's photo takes 200 MB of memory as a whole.
  if (!/^https?:/i.test(url)) return NativeImage.getSize(url);

  const image = await Image.loadAsync(url);
  const size = {
    width: Math.round(image.width * image.scale),
    height: Math.round(image.height * image.scale),
  };
  image.release();
  return size;
}

/** Of a picture on the device. The phone's own summary of a picture has both in its first bytes. */
export async function getImageTone(url: string): Promise<ImageTone> {
  const summary = atob(await Image.generateThumbhashAsync(url));
  const getByte = (index: number) => summary.charCodeAt(index);
  const isSeeThrough = getByte(2) >= 128;
  return { opacity: isSeeThrough ? (getByte(5) % 16) / 15 : 1, brightness: (getByte(0) % 64) / 63 };
}

/** Forgets every picture that was kept. */
export async function clearImageCache(): Promise<void> {
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
