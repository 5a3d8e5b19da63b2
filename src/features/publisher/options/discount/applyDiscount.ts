import { dollarsToCents } from '@/domain/money/money';

/** What plan members pay, in whole cents; a percentage counts without its decimals. */
export function applyDiscount(price: string, percent: string): number {
  const part = Math.min(1, Math.max(0, (parseInt(percent, 10) || 0) / 100));
  const cents = dollarsToCents(price);
  return Math.round(cents - cents * part);
}
