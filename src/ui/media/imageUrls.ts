import { config } from '@/core/settings/config';

/** The stored image of a work: what its address and its size on screen follow from. */
export interface WorkImage {
  readonly uuid: string;
  readonly extension: string;
  readonly width: number;
  readonly height: number;
}

interface ImageInfo {
  readonly url: string;
  readonly width: number;
  readonly height: number;
}

interface WorkImageBox {
  readonly width: number;
  readonly height: number;
  readonly extension: string;
  readonly quality?: number;
}

export const WORK_IMAGE_SIZES = {
  verySmall: { width: 500, height: 700, extension: 'webp', quality: 75 },
  small: { width: 800, height: 1200, extension: 'webp', quality: 75 },
  medium: { width: 1500, height: 3000, extension: 'webp', quality: 75 },
  large: { width: 3500, height: 7000, extension: 'webp', quality: 60 },
  share: { width: 1200, height: 1200, extension: 'jpg' },
} as const satisfies Record<string, WorkImageBox>;

export type WorkImageSize = keyof typeof WORK_IMAGE_SIZES;

interface ImageOptions {
  readonly size?: WorkImageSize;
  /** `false` keeps a share rendition on the media host. */
  readonly fixUploadUrl?: boolean;
}

export const HERO_RATIO = 3 / 7;
const LOGO_RATIO = 0.4;

/** From each size, the next smaller one that a small work may be served from. */
const NEXT_SMALLER: Partial<Record<WorkImageSize, WorkImageSize>> = { large: 'medium', medium: 'small' };

const SHARE_STORAGE_URL =
  config.stage === 'production' ? 'https://share.pelgra.com' : 'https://share-test.pelgra.com';

const fileUrl = (folder: 'original' | 'public' | 'attachment', name: string) =>
  `${config.uploadsUrl}/${folder}/${name}`;

/** Other services fetch shared pictures from a public bucket, not from the media host. */
function toShareStorage(url: string) {
  return url.startsWith(config.uploadsUrl) ? SHARE_STORAGE_URL + url.slice(config.uploadsUrl.length) : url;
}

export function getWorkImageUrl(work: Pick<WorkImage, 'uuid' | 'extension'>, box: WorkImageBox): string {
  const quality = box.quality ? `q${box.quality}` : '';
  const source = work.extension === box.extension ? '' : `_${work.extension}`;
  return fileUrl('original', `${work.uuid}_${box.width}x${box.height}${quality}${source}.${box.extension}`);
}

/** The rendition that serves a work at a size, never larger than the work needs, and the size it is drawn at. */
export function getWorkImageInfo(
  work: WorkImage,
  { size, fixUploadUrl }: ImageOptions & { readonly size: WorkImageSize },
): ImageInfo {
  const box = WORK_IMAGE_SIZES[pickWorkImageSize(work, size)];
  const url = getWorkImageUrl(work, box);

  let width = Math.min(work.width, box.width);
  let height = Math.round((work.height * width) / work.width);
  if (height > box.height) {
    width = Math.round((work.width * box.height) / work.height);
    height = box.height;
  }
  return { url: size === 'share' && fixUploadUrl !== false ? toShareStorage(url) : url, width, height };
}

function pickWorkImageSize(work: WorkImage, size: WorkImageSize): WorkImageSize {
  const box = WORK_IMAGE_SIZES[size];
  const smaller = NEXT_SMALLER[size];
  if (!smaller || work.width >= box.width || work.height >= box.height) return size;

  const smallerBox = WORK_IMAGE_SIZES[smaller];
  if (work.width > smallerBox.width || work.height > smallerBox.height) return size;
  return pickWorkImageSize(work, smaller);
}

function getHeroImageWidth(size: WorkImageSize | undefined) {
  if (size === 'large') return 3000;
  return size === 'medium' || size === 'share' ? 1500 : 700;
}

export function getHeroUrl(heroUuid: string, { size, fixUploadUrl }: ImageOptions = {}): string {
  const width = getHeroImageWidth(size);
  const name = `${heroUuid}_${width}x${Math.round(width * HERO_RATIO)}`;
  if (size !== 'share') return fileUrl('public', `${name}_jpg.webp`);
  const url = fileUrl('public', `${name}.jpg`);
  return fixUploadUrl === false ? url : toShareStorage(url);
}

export function getHeroImageInfo(heroUuid: string, options: ImageOptions = {}): ImageInfo {
  const width = getHeroImageWidth(options.size);
  return { width, height: Math.round(width * HERO_RATIO), url: getHeroUrl(heroUuid, options) };
}

export function getHeadshotUrl(headshotUuid: string, size = 160, extension = 'webp'): string {
  return fileUrl('public', `${headshotUuid}_${size}x${size}_jpg.${extension}`);
}

export function getLogoUrl(logoUuid: string, width = 500, trim = false): string {
  const height = Math.round(width * LOGO_RATIO);
  return fileUrl('public', `${logoUuid}_logo_${width}x${height}${trim ? '_trim' : ''}.png`);
}

/** Always a JPEG; the extension only names the file it is made from. */
export function getAttachmentImageUrl(
  uuid: string,
  width: number,
  height: number,
  extension?: string | null,
): string {
  return fileUrl('attachment', `${uuid}_${width}x${height}${extension ? `_${extension}` : ''}.jpg`);
}

/** The JPEG twin of a WebP rendition. */
export function replaceWebpExtension(url: string): string {
  return url.replace(/(?:_jpg)?\.webp$/, '.jpg');
}

/** Fits an image into a width, a height or both, without enlarging it. */
export function getScaledImageWidthHeight(
  width: number,
  height: number,
  targetWidth?: number | null,
  targetHeight?: number | null,
): [number, number] {
  const byHeight = (limit: number): [number, number] => {
    const scaled = Math.min(height, limit);
    return [Math.round((width * scaled) / height), scaled];
  };
  if (targetWidth) {
    const scaledWidth = Math.min(width, targetWidth);
    const scaledHeight = Math.round((height * scaledWidth) / width);
    return targetHeight && scaledHeight > targetHeight ? byHeight(targetHeight) : [scaledWidth, scaledHeight];
  }
  if (targetHeight) return byHeight(targetHeight);
  throw new Error('Must provide either targetWidth or targetHeight');
}
