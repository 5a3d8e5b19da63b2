import { hoursOrDays } from '@/core/texts/dates';
import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { PricingOption, PricingOptionFeature } from '@/domain/calls/pricingOption';

/** How many images an option asks for. */
export function getImageCountText({
  minImages,
  maxImages,
}: Pick<PricingOption, 'minImages' | 'maxImages'>): string {
  if (!minImages && !maxImages) return t('noImages');
  if (minImages === maxImages) return `${minImages} ${minImages > 1 ? t('images') : t('image')}`;
  return maxImages
    ? t('imageRange', { minImages: minImages || 0, maxImages })
    : t('nOrMoreImages', { numImages: minImages });
}

/** Where all options ask for as many images, the call says it once. */
export function doImageCountsDiffer([first, ...others]: readonly PricingOption[]): boolean {
  return others.some(
    ({ minImages, maxImages }) => minImages !== first?.minImages && maxImages !== first?.maxImages,
  );
}

export function getPageCountText({
  estimatedPageCount,
}: Pick<PricingOption, 'estimatedPageCount'>): string | null {
  if (!estimatedPageCount) return null;
  return `${estimatedPageCount} ${String(estimatedPageCount) === '1' ? t('page') : t('pages')}`;
}

/** What an option includes, with what is done by a certain time at the end. */
export function sortFeatures(features: readonly PricingOptionFeature[]): PricingOptionFeature[] {
  return [false, true].flatMap((isPriority) =>
    features
      .filter(({ featureType }) => featureType.priority === isPriority)
      .sort((a, b) => a.featureType.title.localeCompare(b.featureType.title)),
  );
}

export function getFeatureText({ featureType, priorityTimeframeHours }: PricingOptionFeature): string {
  const time = priorityTimeframeHours ? `: ${hoursOrDays(priorityTimeframeHours, true)}` : '';
  return `${toTitleCase(featureType.title)}${time}`;
}
