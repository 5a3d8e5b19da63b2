import { t } from '@/core/texts/translations';
import { formatAllowedPixelDimensions, getLongestSidePixels } from '@/domain/calls/imageRequirementRules';
import type { CallImageRequirement } from '@/domain/calls/submissionCategory';

export type ImageSizeType = 'Web' | 'Print';
type ImageSize = Omit<CallImageRequirement, 'id'>;

/** An offered choice of image sizes: a picture has to meet any one of them. */
interface ImageSizePreset {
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

type RequiredSizes = readonly CallImageRequirement[] | null | undefined;

/** What can be chosen. Sizes that the call already has are among them. */
export const getImageSizePresets = (type: ImageSizeType, required?: RequiredSizes) =>
  [...IMAGE_SIZE_PRESETS, ...getOwnSizes(required ?? [])].filter(({ sizeType }) => sizeType === type);

const isSameSize = (a: ImageSize, b: ImageSize) =>
  (Object.keys(SIZE) as (keyof ImageSize)[]).every((key) => a[key] === b[key]);

/** The presets that make up what a call asks for. */
const getPresetsOf = (required: readonly ImageSize[]) =>
  IMAGE_SIZE_PRESETS.filter(
    ({ sizes }) =>
      sizes.length > 0 && sizes.every((size) => required.some((other) => isSameSize(size, other))),
  );

/** Not every call was written with this form: what asks for other sizes keeps them as they are. */
function getOwnSizes(required: readonly CallImageRequirement[]): ImageSizePreset[] {
  const known = getPresetsOf(required).flatMap(({ sizes }) => sizes);
  if (required.every((size) => known.some((other) => isSameSize(size, other)))) return [];
  const pixels = getLongestSidePixels(required);
  return [
    {
      id: 'own',
      label: pixels
        ? t('atLeastPixels', { pixels })
        : (formatAllowedPixelDimensions(required) ?? t('custom')),
      sizeType: required.some(({ displayUnits }) => displayUnits === 'in') ? 'Print' : 'Web',
      sizes: required,
    },
  ];
}

export function getChosenImageSizes(required: RequiredSizes): ChosenImageSizes {
  const own = getOwnSizes(required ?? []);
  const presets = own.length > 0 ? own : getPresetsOf(required ?? []);
  const [first = ANY_SIZE] = presets;
  return { sizeType: first.sizeType, presets: presets.length > 0 ? presets : [first] };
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
