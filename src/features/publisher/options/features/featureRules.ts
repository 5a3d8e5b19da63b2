import { searchElementsByKey } from '@/core/lists';
import type { PricingOptionFeature, PricingOptionFeatureType } from '@/domain/calls/pricingOption';

export function areTitlesEqual(a: string, b: string): boolean {
  return a.trim().toLowerCase() === b.trim().toLowerCase();
}

/** A kind of feature that the publisher thought of; the service stores it with the option. */
export function createPricingOptionFeatureType(title: string): PricingOptionFeatureType {
  return {
    id: 0,
    title: title.trim(),
    priority: false,
    description: null,
    medium: 'all',
    approved: false,
  };
}

export function createFeature(
  featureType: PricingOptionFeatureType,
  pricingOptionId: number,
): PricingOptionFeature {
  return { id: 0, pricingOptionId, featureType, priorityTimeframeHours: null };
}

export function getFeatureByTitle(
  features: readonly PricingOptionFeature[],
  title: string,
): PricingOptionFeature | undefined {
  return features.find(({ featureType }) => areTitlesEqual(featureType.title, title));
}

export function searchFeatures(
  features: readonly PricingOptionFeature[],
  text: string,
): PricingOptionFeature[] {
  const found = searchElementsByKey(
    features.map(({ featureType }) => featureType),
    'title',
    text,
  );
  return features.filter(({ featureType }) => found.includes(featureType));
}

/** Each title once and in lower case, in the order given. */
export function getBoxTitles(...titles: readonly string[]): string[] {
  return [...new Set(titles.map((title) => title.trim().toLowerCase()))];
}
