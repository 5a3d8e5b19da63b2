import { View } from 'react-native';

import type { CachedImageProps, ImageSize } from './images.types';

/** The browser keeps pictures by itself. */
export function CachedImage(props: CachedImageProps) {
  const { source, style, resizeMode = 'cover', decoding, accessibilityLabel, onLoad, onError, ref } = props;
  return (
    <View ref={ref} style={[{ overflow: 'hidden' }, style]}>
      <img
        alt={accessibilityLabel ?? ''}
        decoding={decoding}
        draggable={false}
        key={source.uri} // the last picture must not stand in the next one's place
        onError={() => onError?.(new Error(`Unable to load ${source.uri}`))}
        onLoad={onLoad}
        src={source.uri}
        style={{ width: '100%', height: '100%', objectFit: resizeMode }}
      />
    </View>
  );
}

export async function prefetchImage(url: string): Promise<void> {
  await loadImage(url);
}

export async function getImageSize(url: string): Promise<ImageSize> {
  const { naturalWidth, naturalHeight } = await loadImage(url);
  return { width: naturalWidth, height: naturalHeight };
}

function loadImage(url: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.addEventListener('load', () => resolve(image));
    image.addEventListener('error', () => reject(new Error(`Unable to load ${url}`)));
    image.src = url;
  });
}
