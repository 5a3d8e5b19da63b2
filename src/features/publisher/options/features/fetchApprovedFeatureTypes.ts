import type { ApiClient } from '@/core/api/ApiClient';
import type { PricingOptionFeatureType } from '@/domain/calls/pricingOption';

/** What options for a medium usually include. */
export function fetchApprovedFeatureTypes(
  apiClient: ApiClient,
  { medium }: { readonly medium: string },
): Promise<PricingOptionFeatureType[]> {
  return apiClient.getRequiredRecords<PricingOptionFeatureType>(
    '/v2/pricing-options/feature-types',
    'pricingOptionFeatureType',
    { medium },
  );
}
