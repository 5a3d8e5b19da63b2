import type { StoredCall } from '../calls/calls';

/** Where there is no choice, nobody has to make it. */
export const getOnlyOption = ({ pricingOptions = [] }: StoredCall) =>
  pricingOptions.length === 1 ? pricingOptions[0]! : null;
