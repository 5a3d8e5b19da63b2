import type { PricingOption } from '@/features/calls/pricingOption';

/** For analytics: whether an option, or its reduced price, is for some members only. */
export const isProOnlyOption = ({ minProfileLevel, proPrice }: PricingOption): boolean =>
  minProfileLevel === 'pro' || proPrice !== null;
