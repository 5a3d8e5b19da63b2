import type { PricingOption } from '@/features/calls/pricingOption';

import { getReducedPrice } from '../pricing/optionPrices';

/** For analytics: whether an option, or its reduced price, is for some members only. */
export const isProOnlyOption = (option: PricingOption): boolean =>
  option.minProfileLevel === 'pro' || getReducedPrice(option) !== null;
