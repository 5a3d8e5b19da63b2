import type { ApiClient } from '@/core/api/ApiClient';
import { findLastTitled, giveNullForGone } from '@/core/requests/findLastTitled';
import { makeOnce } from '@/core/requests/makeOnce';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import { fetchDetailedCategory } from '@/domain/calls/callApi';
import type { CategoryPricingOption, PricingOption } from '@/domain/calls/pricingOption';
import { getActiveAndRetiredPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';

import { addCategoryPricingOption, copyCategoryPricingOptions } from '../../pricingOptionApi';
import { createCategory, fetchOrgCategory, type SentCall, updateOrgCategory } from '../../publisherCallApi';
import { createStandardPricingOption, type NewCall } from './newCall';

interface AddCallParams {
  readonly org: Pick<Profile, 'id' | 'slug'>;
  readonly values: NewCall;
  readonly title: string;
  readonly previousCategory: SubmissionCategory | null;
}

/**
 * Creates a call as a draft, with the ways to submit that the last one had, or with a free one. A try that ended half-way
 * is finished by the next one.
 */
export function addCall(
  apiClient: ApiClient,
  { org, values, title, previousCategory }: AddCallParams,
): Promise<SubmissionCategory> {
  const { genres, pricingOptions: _previousOptions, ...fields } = values;
  const category = { ...fields, title: title.trim(), genres: genres?.join(', ') || null };
  const { openDate } = category;
  /** Keeps the id of a draft until it has its options. */
  const begun = `begun-call/${org.id}`;

  const finish = async (draft: SubmissionCategory) => {
    keepUnsent(begun, draft.id);
    const call = await addOptions(apiClient, draft, previousCategory);
    dropUnsent(begun);
    return call;
  };
  const goOn = async (lost: LostCall | null) => {
    const id = getUnsent(begun);
    const draft =
      typeof id === 'number'
        ? await fetchOrgCategory(apiClient, { categoryId: id }).catch(giveNullForGone)
        : lost && (await findLost(apiClient, org, lost));
    const own = draft && (await takeUp(apiClient, draft, category));
    return own && finish(own);
  };
  return makeOnce(`new-call/${org.id}`, {
    before: { title: category.title, openDate },
    find: goOn,
    make: async () => (await goOn(null)) ?? finish(await createCategory(apiClient, { category })),
  });
}

type LostCall = Pick<SubmissionCategory, 'title' | 'openDate'>;

/** The draft of a request whose answer got lost. No other call opened in the same millisecond. */
async function findLost(
  apiClient: ApiClient,
  { slug: orgSlug }: Pick<Profile, 'slug'>,
  { title, openDate }: LostCall,
): Promise<SubmissionCategory | null> {
  const last = await findLastTitled(title, (catSlug) =>
    fetchDetailedCategory(apiClient, { orgSlug, catSlug }),
  );
  return last?.openDate === openDate ? last : null;
}

/** The draft under its new title; null for one that somebody went on with meanwhile. */
async function takeUp(
  apiClient: ApiClient,
  draft: SubmissionCategory,
  category: SentCall,
): Promise<SubmissionCategory | null> {
  if (draft.publishedDate) return null;
  if (draft.title === category.title) return draft;
  if (draft.pricingOptions?.length) return null;
  return updateOrgCategory(apiClient, { category: { ...category, id: draft.id } });
}

async function addOptions(
  apiClient: ApiClient,
  call: SubmissionCategory,
  previous: SubmissionCategory | null,
): Promise<SubmissionCategory> {
  if (call.listingOnly || call.pricingOptions?.length) return call;
  const [active] = getActiveAndRetiredPricingOptions(previous?.pricingOptions ?? [], call.id);
  if (previous && active.length > 0) {
    const copies = await copyCategoryPricingOptions(apiClient, { srcCategory: previous, dstCategory: call });
    if (copies.length > 0) return { ...call, pricingOptions: getOptions(copies) };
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
