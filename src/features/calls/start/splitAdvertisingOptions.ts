import type { PricingOption } from '@/domain/calls/pricingOption';
import {
  getAdvertisingOptions,
  getContributionOptions,
  isPricingOptionRetiredFromCategory,
} from '@/domain/calls/pricingOptionRules';

/** A call's options in their two groups. One that the call withdrew stays for who has it, at the end of its group. */
export function splitAdvertisingOptions(
  options: readonly PricingOption[],
  selectedOption: PricingOption | null | undefined,
  categoryId: number,
): [contributionOptions: PricingOption[], advertisingOptions: PricingOption[]] {
  const isRetired = selectedOption && isPricingOptionRetiredFromCategory(selectedOption, categoryId);
  const offered = isRetired
    ? [...options.filter(({ id }) => id !== selectedOption.id), selectedOption]
    : options;
  return [getContributionOptions(offered), getAdvertisingOptions(offered)];
}
