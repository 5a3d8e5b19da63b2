import { t } from '@/core/texts/translations';
import type { CallImageRequirement } from '@/features/calls/submissionCategory';

export type ImageSizeType = 'Web' | 'Print';
type ImageSize = Omit<CallImageRequirement, 'id'>;

/** An offered choice of image sizes: a picture has to meet any one of them. */
export interface ImageSizePreset {
  readonly id: string;
  readonly label: string;
  readonly sizeType: ImageSizeType;
  readonly sizes: readonly ImageSize[];
}

/** What the member chose, in the order of choice. */
export interface ChosenImageSizes {
  readonly sizeType: ImageSizeType;
  readonly presets: readonly ImageSizePreset[];
}

const SIZE: ImageSize = {
  displayUnits: 'px',
  pixelsPerInch: null,
  minWidthPixels: null,
  maxWidthPixels: null,
  minHeightPixels: null,
  maxHeightPixels: null,
};

/** The longer side has at least so many pixels, whichever it is. */
const atLeast = (pixels: number): ImageSizePreset => ({
  id: `${pixels}px`,
  label: t('atLeastPixels', { pixels }),
  sizeType: 'Web',
  sizes: [
    { ...SIZE, minWidthPixels: pixels },
    { ...SIZE, minHeightPixels: pixels },
  ],
});

const printed = (minWidthPixels: number, minHeightPixels: number): ImageSize => ({
  ...SIZE,
  displayUnits: 'in',
  pixelsPerInch: 300,
  minWidthPixels,
  minHeightPixels,
});

const ANY_SIZE: ImageSizePreset = { id: 'any', label: t('anySize'), sizeType: 'Web', sizes: [] };

export const IMAGE_SIZE_PRESETS: readonly ImageSizePreset[] = [
  ANY_SIZE,
  atLeast(1200),
  atLeast(1500),
  atLeast(2000),
  { id: 'portrait', label: t('portraitPrintImageReq'), sizeType: 'Print', sizes: [printed(2550, 3300)] },
  { id: 'landscape', label: t('landscapePrintImageReq'), sizeType: 'Print', sizes: [printed(5100, 3300)] },
];

export const getImageSizePresets = (type: ImageSizeType) =>
  IMAGE_SIZE_PRESETS.filter(({ sizeType }) => sizeType === type);

const isSameSize = (a: ImageSize, b: ImageSize) =>
  (Object.keys(SIZE) as (keyof ImageSize)[]).every((key) => a[key] === b[key]);

/** The presets that a call asks for in full. */
export function getInitialImageFormats(required: readonly ImageSize[]): readonly ImageSizePreset[] {
  const found = IMAGE_SIZE_PRESETS.filter(
    ({ sizes }) =>
      sizes.length > 0 && sizes.every((size) => required.some((other) => isSameSize(size, other))),
  );
  return found.length > 0 ? found : [ANY_SIZE];
}

const getInitialImageSizeType = ([first]: readonly ImageSizePreset[]) => first?.sizeType ?? 'Web';

export function getChosenImageSizes(required: readonly ImageSize[] | null | undefined): ChosenImageSizes {
  const presets = getInitialImageFormats(required ?? []);
  return { sizeType: getInitialImageSizeType(presets), presets };
}

export function changeImageSizeType(chosen: ChosenImageSizes, sizeType: ImageSizeType): ChosenImageSizes {
  const { presets } = chosen;
  if (sizeType === chosen.sizeType) return chosen;
  if (sizeType === 'Web') return { sizeType, presets: [ANY_SIZE] };
  const isForWeb = presets.some((preset) => preset.sizeType === 'Web');
  return { sizeType, presets: isForWeb ? getImageSizePresets('Print') : presets };
}

/** The call's requirements; none stands for any size. */
export const getImageRequirements = ({ presets }: ChosenImageSizes): ImageSize[] =>
  presets.flatMap(({ sizes }) => sizes);
