import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';

import type { PricingOption } from './pricingOption';
import type { CallImageRequirement, SubmissionCategory } from './submissionCategory';

type ImageCounts = Partial<Pick<SubmissionCategory, 'minImages' | 'maxImages'>>;

/** The widths of a printed page and of a spread, at 300 dots to the inch. */
const PORTRAIT_WIDTH = 2550;
const LANDSCAPE_WIDTH = 5100;

/** How many images a submission holds: "3–10 images". Nothing when the call doesn't say. */
export function getImageMinMaxText(
  call: ImageCounts,
  pricingOption?: Partial<Pick<PricingOption, 'minImages' | 'maxImages'>> | null,
): string | null {
  const { minImages, maxImages } = pricingOption ?? call;
  const images = t(minImages === 1 ? 'image' : 'images');
  if (minImages && maxImages) {
    return minImages === maxImages ? `${minImages} ${images}` : t('imageRange', { minImages, maxImages });
  }
  if (minImages) return t('atLeastXImages', { minImages, images });
  return maxImages ? t('upToMaxImages', { maxImages }) : null;
}

/** The sizes of an image, 0 for those that aren't set. */
function getSizes(requirement: CallImageRequirement) {
  return {
    minWidth: requirement.minWidthPixels || 0,
    maxWidth: requirement.maxWidthPixels || 0,
    minHeight: requirement.minHeightPixels || 0,
    maxHeight: requirement.maxHeightPixels || 0,
  };
}

/** A width and a height that are alternatives of each other ask for so many pixels on the longest side. */
export function getLongestSidePixels(requirements: readonly CallImageRequirement[]): number | null {
  if (requirements.length !== 2 || requirements.some(({ displayUnits }) => displayUnits !== 'px'))
    return null;

  const sizes = requirements.map(getSizes);
  const width = sizes.find((size) => size.minWidth && !size.maxWidth && !size.minHeight && !size.maxHeight);
  const height = sizes.find((size) => size.minHeight && !size.maxHeight && !size.minWidth && !size.maxWidth);
  return width && width.minWidth === height?.minHeight ? width.minWidth : null;
}

/** The allowed sizes in one English phrase, for a message about an image that is too small. */
export function formatAllowedPixelDimensions(requirements: readonly CallImageRequirement[]): string | null {
  const longestSide = getLongestSidePixels(requirements);
  if (longestSide !== null) return `${longestSide} on the longest side`;

  const sizes = requirements.flatMap((requirement) => {
    const { minWidth, minHeight } = getSizes(requirement);
    const page = getPage(requirement);
    return minWidth && minHeight ? [`${minWidth}×${minHeight}${page ? ` (${page})` : ''}`] : [];
  });
  return sizes.join(' or ') || null;
}

function getPage({ displayUnits, minWidthPixels }: CallImageRequirement): 'portrait' | 'landscape' | null {
  if (displayUnits !== 'in') return null;
  if (minWidthPixels === PORTRAIT_WIDTH) return 'portrait';
  return minWidthPixels === LANDSCAPE_WIDTH ? 'landscape' : null;
}

interface ImageSizeText {
  readonly text: string;
  /** Follows in a line of its own. */
  readonly resolution?: string;
}

/** One allowed size, as the member reads it. A range, which no call for work can ask for, is refused. */
export function describeImageRequirement(requirement: CallImageRequirement): ImageSizeText {
  const { displayUnits, pixelsPerInch } = requirement;
  const { minWidth, maxWidth, minHeight, maxHeight } = getSizes(requirement);
  const unit = t(displayUnits === 'px' ? 'px' : 'in');
  const resolution = pixelsPerInch ? `${pixelsPerInch} ${t('dpi')}` : undefined;
  const measure = (pixels: number) => getLength(pixels, requirement);

  const isExact = minWidth === maxWidth && minHeight === maxHeight;
  const isSmallest = minWidth > 0 && minHeight > 0 && !maxWidth && !maxHeight;
  if (isExact || isSmallest) {
    const page = isExact ? null : getPage(requirement);
    const isPrint = minWidth > 0 && minHeight > 0 && displayUnits !== 'px';
    const size = `${measure(minWidth)} × ${measure(minHeight)} ${unit}`;
    return {
      text: [
        page && `${t(page)}: `,
        size,
        resolution && `, ${resolution}`,
        isPrint && ` (${minWidth} × ${minHeight} ${t('px')})`,
      ]
        .filter(Boolean)
        .join(''),
    };
  }
  if (minWidth && !maxWidth) return { text: `${t('minWidth')} ${measure(minWidth)} ${unit}`, resolution };
  if (minHeight && !maxHeight) return { text: `${t('minHeight')} ${measure(minHeight)} ${unit}`, resolution };
  throw new InvariantError(t('unknownWidthHeightConfig', { config: JSON.stringify(requirement) }));
}

function getLength(pixels: number, { displayUnits, pixelsPerInch }: CallImageRequirement): number {
  if (!pixels || !pixelsPerInch || displayUnits === 'px') return pixels;
  if (displayUnits === 'in') return Math.round((pixels / pixelsPerInch) * 100) / 100;
  throw new InvariantError(t('unknownUnit', { unit: displayUnits }));
}
