import type { ApiClient } from '@/core/api/ApiClient';
import type { PricingOption, PricingOptionFeatureType } from '@/domain/calls/pricingOption';
import {
  addCategoryPricingOption,
  addPricingOptionFeatureType,
  updateCategoryPricingOption,
} from '@/features/publisher/pricingOptionApi';

import { areTitlesEqual } from '../features/featureRules';

interface SavedOption {
  readonly pricingOption: PricingOption;
  readonly categoryId: number;
  /** What plan members save, as a part of the price: 0.2 is a fifth. */
  readonly proDiscount: number | null;
}

/** Stores an option of a call, and before it the kinds of features that the member thought of. */
export async function savePricingOption(
  apiClient: ApiClient,
  { pricingOption, categoryId, proDiscount }: SavedOption,
): Promise<PricingOption | null> {
  const { ownerId: orgId = 0, features = [] } = pricingOption;
  const typed = features.map(({ featureType }) => featureType).filter(({ id }) => id === 0);
  const created = await Promise.all(
    typed.map((featureType) => addPricingOptionFeatureType(apiClient, { featureType, orgId })),
  );
  const getTypeId = ({ id, title }: PricingOptionFeatureType) =>
    created.find((one) => areTitlesEqual(one.title, title))?.id ?? id;

  const save = pricingOption.id > 0 ? updateCategoryPricingOption : addCategoryPricingOption;
  const link = await save(apiClient, {
    categoryId,
    pricingOption,
    features: features.map(({ featureType, ...feature }) => ({
      ...feature,
      featureTypeId: getTypeId(featureType),
    })),
    proDiscount,
  });
  return link.pricingOption ?? null;
}
