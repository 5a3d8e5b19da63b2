import { dollarsToCents } from '@/domain/money/money';

export const DISCOUNT_PRESETS = ['15', '20', '30'] as const;
/** Below it, plan members submit for free. */
const MIN_DISCOUNTED_PRICE_CENTS = 1000;

/** What the publisher chose; the typed percentage only counts while "custom" is chosen. */
export interface DiscountChoice {
  readonly choice: (typeof DISCOUNT_PRESETS)[number] | 'custom';
  readonly customPercent: string;
}

export function readDiscount(percent: string): DiscountChoice {
  const preset = DISCOUNT_PRESETS.find((one) => one === percent);
  return { choice: preset ?? 'custom', customPercent: percent };
}

export function isFreeForPros(price: string): boolean {
  return dollarsToCents(price) < MIN_DISCOUNTED_PRICE_CENTS;
}

/** The percentage that plan members save; null for none. */
export function getDiscountPercent(discount: DiscountChoice | null, price: string): string | null {
  if (!discount || dollarsToCents(price) === 0) return null;
  if (isFreeForPros(price)) return '100';
  return (discount.choice === 'custom' ? discount.customPercent : discount.choice) || null;
}
