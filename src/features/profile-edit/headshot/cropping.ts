import { InvariantError } from '@/core/errors';
import type { ImageSize } from '@/ui/media/imageSizes';

/** A picture behind the frame that cuts it out. */
export interface CropSetting {
  readonly frame: ImageSize;
  readonly image: ImageSize;
  /** At this scale the picture just covers the frame; at 1 it lies whole inside. */
  readonly minScale: number;
  readonly maxScale: number;
}

/** Where the picture lies: enlarged around its middle, then moved by points. */
export interface CropPosition {
  readonly scale: number;
  readonly x: number;
  readonly y: number;
}

/** What is cut out, in whole pixels of the picture. */
export interface CropBox {
  readonly top: number;
  readonly left: number;
  readonly width: number;
  readonly height: number;
}

const LARGEST_PART = 0.9;

/** The frame: as asked for, or as much of it as fits into the view. */
export function computeCropArea(view: ImageSize, wanted: ImageSize): ImageSize {
  const room = { width: view.width * LARGEST_PART, height: view.height * LARGEST_PART };
  if (room.width === 0) throw new InvariantError('CropAreaMaxWidth must be greater than 0');
  if (room.height === 0) throw new InvariantError('CropAreaMaxHeight must be greater than 0');
  return computeFittedDimensions(room, wanted);
}

function computeFittedDimensions(room: ImageSize, { width, height }: ImageSize): ImageSize {
  const lowered = Math.floor((room.width * height) / width);
  if (width > room.width && lowered <= room.height) return { width: room.width, height: lowered };
  if (width <= room.width && height <= room.height) return { width, height };
  return { width: Math.floor((room.height * width) / height), height: room.height };
}

/** How far the picture can be enlarged: from covering the frame to one pixel for each point. */
export function getCropSetting(frame: ImageSize, image: ImageSize, wanted: ImageSize): CropSetting {
  const minScale = computeContain(frame, image);
  return { frame, image, minScale, maxScale: computeMaxScale(frame, image, wanted, minScale) };
}

function computeContain(frame: ImageSize, image: ImageSize): number {
  const ratio = image.height / frame.height / (image.width / frame.width);
  return Math.max(ratio, 1 / ratio);
}

function computeMaxScale(frame: ImageSize, image: ImageSize, wanted: ImageSize, minScale: number): number {
  const isWide = frame.width > frame.height || image.width < image.height;
  const enlargement = image.width / (isWide ? wanted.width : wanted.height);
  return minScale * Math.max(1, enlargement); // a small picture covers the frame all the same
}

/** The scale while two fingers are `factor` times as far apart as when they came. */
export function computeScale({ minScale, maxScale }: CropSetting, lastScale: number, factor: number): number {
  'worklet';
  return Math.min(maxScale, Math.max(minScale, factor + lastScale - 1));
}

function computeScaledWidth({ frame, image, minScale }: CropSetting, scale: number): number {
  'worklet';
  const isTaller = image.height / image.width > frame.height / frame.width;
  return (frame.width * scale) / (isTaller ? minScale : 1);
}

function computeScaledHeight({ frame, image, minScale }: CropSetting, scale: number): number {
  'worklet';
  const isWider = image.height / image.width < frame.height / frame.width;
  return (frame.height * scale) / (isWider ? minScale : 1);
}

/** Moves as little as it must for the picture to cover the frame. */
export function computeTranslation(setting: CropSetting, { scale, x, y }: CropPosition): CropPosition {
  'worklet';
  const rangeX = Math.max(0, (computeScaledWidth(setting, scale) - setting.frame.width) / 2);
  const rangeY = Math.max(0, (computeScaledHeight(setting, scale) - setting.frame.height) / 2);
  return {
    scale,
    x: Math.min(rangeX, Math.max(-rangeX, x)),
    y: Math.min(rangeY, Math.max(-rangeY, y)),
  };
}

/** The part of the picture that lies in the frame. */
export function cropImage(setting: CropSetting, position: CropPosition): CropBox {
  const { frame, image } = setting;
  const { scale, x, y } = computeTranslation(setting, position);
  const width = computeScaledWidth(setting, scale);
  const height = computeScaledHeight(setting, scale);
  const pixels = image.width / width;
  return {
    top: toWholePixels(((height - frame.height) / 2 - y) * pixels),
    left: toWholePixels(((width - frame.width) / 2 - x) * pixels),
    width: toWholePixels(frame.width * pixels),
    height: toWholePixels(frame.height * pixels),
  };
}

/** Forgives what the sums before lost behind the point. */
const toWholePixels = (value: number) => Math.max(0, Math.floor(Number(value.toFixed(3))));

/** How opaque a colour gets for an opacity: its decimal digits, read as hexadecimal ones. */
export function getAlpha(opacity: number): string {
  if (!(opacity >= 0 && opacity <= 1)) throw new InvariantError('opacity must be between 0 and 1');
  return opacity === 1
    ? ''
    : String(Math.ceil(opacity * 100))
        .padStart(2, '0')
        .slice(-2);
}
