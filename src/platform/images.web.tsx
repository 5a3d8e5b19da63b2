import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CachedImageProps, ImageSize, ImageTone } from './images.types';

/** The browser keeps pictures by itself. */
export function CachedImage(props: CachedImageProps) {
  const { source, style, resizeMode = 'cover', decoding, fadeDuration = 0, accessibilityLabel, ref } = props;
  const fade = fadeDuration > 0 ? { opacity: 0, transition: `opacity ${fadeDuration}ms` } : undefined;
  const filterId = useId();
  const size = ref || props.tintColor ? null : getOnlySize(style);

  const image = (
    <img
      alt={accessibilityLabel ?? ''}
      decoding={decoding}
      draggable={false}
      key={source.uri} // the last picture must not stand in the next one's place
      onError={(event) => {
        event.currentTarget.style.visibility = 'hidden'; // browsers draw a frame and a sign in its place
        loadAgainWhenOnline(event.currentTarget);
        props.onError?.(new Error(`Unable to load ${source.uri}`));
      }}
      onLoad={(event) => {
        if (fade) event.currentTarget.style.opacity = '1';
        props.onLoad?.();
      }}
      ref={fade && showIfLoaded}
      src={source.uri}
      style={{
        ...(size ?? FILL),
        objectFit: resizeMode,
        objectPosition: props.contentPosition,
        filter: props.tintColor ? `url("#${filterId}")` : undefined,
        ...fade,
      }}
    />
  );
  if (size) return image;
  return (
    <View ref={ref} style={[{ overflow: 'hidden' }, style]}>
      {props.tintColor ? <TintFilter color={props.tintColor} id={filterId} /> : null}
      {image}
    </View>
  );
}

const FILL = { width: '100%', height: '100%' } as const;
const COVERING = { ...FILL, position: 'absolute', top: 0, left: 0 } as const;

/** A picture that only has a size needs no box: long lists are full of them. It behaves as its box would. */
function getOnlySize(style: CachedImageProps['style']) {
  if (style === StyleSheet.absoluteFill) return COVERING;
  const { width, height, ...others } = StyleSheet.flatten(style) ?? {};
  if (Object.keys(others).length > 0 || !isSize(width) || !isSize(height)) return null;
  return { display: 'block', width, height, flexShrink: 0, position: 'relative' } as const;
}

const isSize = (value: unknown): value is number | `${number}%` =>
  typeof value === 'number' || (typeof value === 'string' && value.endsWith('%'));

/** Gives every pixel of a picture one colour and leaves it as opaque as it was. */
function TintFilter({ id, color }: { readonly id: string; readonly color: string }) {
  return (
    <svg aria-hidden height={0} style={{ position: 'absolute' }} width={0}>
      <filter colorInterpolationFilters="sRGB" id={id}>
        <feFlood floodColor={color} />
        <feComposite in2="SourceAlpha" operator="in" />
      </filter>
    </svg>
  );
}

/** As on the phone, where a picture that failed comes by itself once there is a network. */
function loadAgainWhenOnline(image: HTMLImageElement) {
  const load = () => {
    if (!image.isConnected) return;
    image.style.visibility = '';
    image.src = image.getAttribute('src')!;
  };
  window.addEventListener('online', load, { once: true });
}

/** A picture that the browser still holds is there at once. */
function showIfLoaded(image: HTMLImageElement | null) {
  if (image?.complete && image.naturalWidth > 0) image.style.opacity = '1';
}

export async function prefetchImage(url: string): Promise<void> {
  await loadImage(url);
}

export async function getImageSize(url: string): Promise<ImageSize> {
  const { naturalWidth, naturalHeight } = await loadImage(url);
  return { width: naturalWidth, height: naturalHeight };
}

export async function getImageTone(url: string): Promise<ImageTone> {
  const size = 100;
  const context = new OffscreenCanvas(size, size).getContext('2d')!;
  context.drawImage(await loadImage(url), 0, 0, size, size);
  const { data } = context.getImageData(0, 0, size, size);
  let [opacity, brightness] = [0, 0];
  for (let index = 0; index < data.length; index += 4) {
    const [red = 0, green = 0, blue = 0, alpha = 0] = data.subarray(index, index + 4);
    opacity += alpha / 255;
    brightness += ((red + green + blue) / 3 / 255) * (alpha / 255);
  }
  return { opacity: opacity / size ** 2, brightness: brightness / (opacity || 1) };
}

function loadImage(url: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.addEventListener('load', () => resolve(image));
    image.addEventListener('error', () => reject(new Error(`Unable to load ${url}`)));
    image.src = url;
  });
}

/** The browser keeps its own pictures. */
export async function clearImageCache(): Promise<void> {}
