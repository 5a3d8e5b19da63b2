import type { ApiClient } from '@/core/api/ApiClient';
import type { CategoryPricingOption, PricingOption } from '@/features/calls/pricingOption';
import { getActiveAndRetiredPricingOptions } from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import { addCategoryPricingOption, copyCategoryPricingOptions } from '../../pricingOptionApi';
import { createCategory } from '../../publisherCallApi';
import { createStandardPricingOption, type NewCall } from './newCall';

interface AddCallParams {
  readonly values: NewCall;
  readonly title: string;
  readonly previousCategory: SubmissionCategory | null;
}

/** Creates a call as a draft, with the ways to submit that the last one had, or with a free one. */
export async function addCall(
  apiClient: ApiClient,
  { values, title, previousCategory }: AddCallParams,
): Promise<SubmissionCategory> {
  const { genres, pricingOptions: previousOptions = [], ...fields } = values;
  const call = await createCategory(apiClient, {
    category: { ...fields, title: title.trim(), genres: genres?.join(', ') || null },
  });
  if (call.listingOnly) return call;

  const [active] = getActiveAndRetiredPricingOptions(previousOptions, call.id);
  if (previousCategory && active.length > 0) {
    const links = await copyCategoryPricingOptions(apiClient, {
      srcCategory: previousCategory,
      dstCategory: call,
    });
    return { ...call, pricingOptions: getOptions(links) };
  }
  const link = await addCategoryPricingOption(apiClient, {
    categoryId: call.id,
    pricingOption: createStandardPricingOption(call),
    features: [],
    proDiscount: null,
  });
  return { ...call, pricingOptions: getOptions([link]) };
}

const getOptions = (links: readonly CategoryPricingOption[]): PricingOption[] =>
  links.flatMap(({ pricingOption }) => pricingOption ?? []);
