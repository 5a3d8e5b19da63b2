import type { PricingOption } from '@/domain/calls/pricingOption';
import { getReducedPrice } from '@/domain/submissions/optionPrices';

/** For analytics: whether an option, or its reduced price, is for some members only. */
export const isProOnlyOption = (option: PricingOption): boolean =>
  option.minProfileLevel === 'pro' || getReducedPrice(option) !== null;
