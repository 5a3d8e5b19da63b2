import type { RefObject } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import type { CategoryPricingOption, PricingOption } from '@/features/calls/pricingOption';
import { getActiveAndRetiredPricingOptions } from '@/features/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import { addCategoryPricingOption, copyCategoryPricingOptions } from '../../pricingOptionApi';
import { createCategory, fetchOrgCategory, type SentCall, updateOrgCategory } from '../../publisherCallApi';
import { createStandardPricingOption, type NewCall } from './newCall';

interface AddCallParams {
  readonly values: NewCall;
  readonly title: string;
  readonly previousCategory: SubmissionCategory | null;
  /** The draft of a first try whose options failed: the next try finishes it, and makes no other. */
  readonly draftRef: RefObject<SubmissionCategory | null>;
}

/** Creates a call as a draft, with the ways to submit that the last one had, or with a free one. */
export async function addCall(
  apiClient: ApiClient,
  { values, title, previousCategory, draftRef }: AddCallParams,
): Promise<SubmissionCategory> {
  const { genres, pricingOptions: previousOptions = [], ...fields } = values;
  const category = { ...fields, title: title.trim(), genres: genres?.join(', ') || null };
  const draft = draftRef.current && (await renewDraft(apiClient, draftRef.current, category));
  if (draft?.pricingOptions?.length) return draft;
  const call = draft ?? (await createCategory(apiClient, { category }));
  draftRef.current = call;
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

/** The draft under its new title, and with the options whose answer alone was lost. */
async function renewDraft(apiClient: ApiClient, { id, title }: SubmissionCategory, category: SentCall) {
  if (category.title !== title) await updateOrgCategory(apiClient, { category: { ...category, id } });
  return fetchOrgCategory(apiClient, { categoryId: id });
}

const getOptions = (links: readonly CategoryPricingOption[]): PricingOption[] =>
  links.flatMap(({ pricingOption }) => pricingOption ?? []);
