import { InvariantError } from '@/core/errors';
import { prefetchImage } from '@/platform/images';

import type { PickedFile } from './pickedFile';

export interface ImageSize {
  readonly width: number;
  readonly height: number;
}

/** The phone has no way to ask: nobody knows, which callers take for no. */
export async function hasWebpSupport(): Promise<boolean | null> {
  return null;
}

/** The size of a picture drawn at a height, narrowed where it would be too wide. */
export function getContainedImageSize(
  imageWidth: number,
  imageHeight: number,
  maxWidth: number,
  height: number,
): ImageSize {
  const ratio = imageWidth / imageHeight;
  return height * ratio > maxWidth
    ? { width: maxWidth, height: maxWidth / ratio }
    : { width: height * ratio, height };
}

/** What a picked picture needs to be shown before it is uploaded. */
export async function loadImage(file: PickedFile): Promise<ImageSize & { readonly src: string }> {
  if (file.type !== 'imagePicker') throw new InvariantError(`Unexpected file type for image: ${file.type}`);
  const { width, height, uri } = file.data;
  return { width, height, src: uri };
}

export async function loadImageDimensions(
  _url: string,
  _options?: { readonly timeout?: number },
): Promise<ImageSize> {
  throw new Error('loadImageDimensions is not implemented on this platform');
}

export function preloadImageUrl(url: string): Promise<unknown> {
  return prefetchImage(url);
}
