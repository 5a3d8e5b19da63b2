import { getChanges } from '@/core/requests/getChanges';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { buildPricingOption, type OptionFieldValues } from './buildPricingOption';
import { createDraft, getDefaultValues, type OptionDraft } from './optionDraft';

interface EditedOption {
  readonly category: SubmissionCategory;
  /** As the form was filled with it. */
  readonly pricingOption: PricingOption;
  readonly values: OptionFieldValues;
  readonly draft: OptionDraft;
}

/** The option as it is stored by now, with what the member changed. */
export function updateStoredOption(
  stored: PricingOption,
  { category, pricingOption, ...edited }: EditedOption,
) {
  const before = getDefaultValues(category, pricingOption);
  const latest = getDefaultValues(category, stored);
  const values: OptionFieldValues = {
    ...latest,
    ...getChanges(before, edited.values, [['minImages', 'maxImages']]),
  };
  const draft: OptionDraft = {
    ...createDraft(latest),
    ...getChanges(createDraft(before), edited.draft, [
      ['reviewType', 'timeframeHours'],
      ['refundPolicy', 'isRefundPolicyConfirmed'],
    ]),
  };
  return { option: buildPricingOption({ category, pricingOption: stored, values, draft }), draft };
}
