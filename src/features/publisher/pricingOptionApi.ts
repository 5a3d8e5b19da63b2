import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords, extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import { getCallThing } from '@/domain/calls/callApi';
import type {
  CategoryPricingOption,
  PricingOption,
  PricingOptionFeature,
  PricingOptionFeatureType,
} from '@/domain/calls/pricingOption';

/** They may be a part of a change that goes by the call's own name. */
const changeOptions = <TAnswer>(callId: number, send: () => Promise<TAnswer>): Promise<TAnswer> =>
  change(`${getCallThing(callId)}/options`, send);

/** An option's feature as the service takes it. */
interface SentPricingOptionFeature {
  readonly id: number;
  readonly pricingOptionId: number;
  readonly featureTypeId: number;
  readonly priorityTimeframeHours: number | null;
}

interface CategoryPricingOptionParams<Feature> {
  readonly categoryId: number;
  readonly pricingOption: PricingOption;
  readonly features: readonly Feature[];
  /** What plan members save, as a part of the price: 0.2 is a fifth. */
  readonly proDiscount: number | null;
}

export async function addCategoryPricingOption(
  apiClient: ApiClient,
  { categoryId, ...body }: CategoryPricingOptionParams<SentPricingOptionFeature>,
): Promise<CategoryPricingOption> {
  const path = apiPath`/v2/submission-categories/${categoryId}/pricing-options/add`;
  const answer = await changeOptions(categoryId, () => apiClient.post(path, body));
  return extractRequiredRecord(
    answer,
    'categoryPricingOption',
    'Expected category pricing option in response',
  );
}

export async function updateCategoryPricingOption(
  apiClient: ApiClient,
  { categoryId, ...body }: CategoryPricingOptionParams<SentPricingOptionFeature>,
): Promise<CategoryPricingOption> {
  const { id } = body.pricingOption;
  const path = apiPath`/v2/submission-categories/${categoryId}/pricing-options/${id}/update`;
  const answer = await changeOptions(categoryId, () => apiClient.post(path, body));
  return extractRequiredRecord(
    answer,
    'categoryPricingOption',
    'Expecting category pricing option in response',
  );
}

/** A refused removal throws. */
export async function deleteCategoryPricingOption(
  apiClient: ApiClient,
  { pricingOptionId, categoryId }: { readonly pricingOptionId: number; readonly categoryId: number },
): Promise<true> {
  const path = apiPath`/v2/submission-categories/${categoryId}/pricing-options/${pricingOptionId}`;
  await changeOptions(categoryId, () => apiClient.delete(path));
  return true;
}

/** Whether these changes would take the option from the call and put another in its place. */
export async function willOptionBeRetiredFromCategory(
  apiClient: ApiClient,
  { categoryId, pricingOption, features, proDiscount }: CategoryPricingOptionParams<PricingOptionFeature>,
): Promise<object> {
  const path = apiPath`/v2/submission-categories/${categoryId}/pricing-options/${pricingOption.id}/check-retired`;
  const answer = await apiClient.post(path, {
    pricingOption,
    features: features.map(({ id, pricingOptionId, featureType, priorityTimeframeHours }) => ({
      id,
      pricingOptionId,
      featureTypeId: featureType.id,
      priorityTimeframeHours,
    })),
    proDiscount,
  });
  return extractRequiredRecord(answer, 'optionRetiredResponse', 'Expected option retired response');
}

interface WithId {
  readonly id: number;
}

export async function copyCategoryPricingOptions(
  apiClient: ApiClient,
  { srcCategory, dstCategory }: { readonly srcCategory: WithId; readonly dstCategory: WithId },
): Promise<CategoryPricingOption[]> {
  const body = { srcCatId: srcCategory.id, dstCatId: dstCategory.id };
  const answer = await changeOptions(dstCategory.id, () =>
    apiClient.post('/v2/pricing-options/copy-to-category', body),
  );
  return extractRecords<CategoryPricingOption>(answer, 'categoryPricingOption') ?? [];
}

/** Stores a kind of feature that a publisher thought of. */
export async function addPricingOptionFeatureType(
  apiClient: ApiClient,
  body: { readonly featureType: PricingOptionFeatureType; readonly orgId: number },
): Promise<PricingOptionFeatureType> {
  const answer = await apiClient.post('/v2/pricing-options/feature-types/add', body);
  return extractRequiredRecord(
    answer,
    'pricingOptionFeatureType',
    'Expected pricing option feature type in response',
  );
}
