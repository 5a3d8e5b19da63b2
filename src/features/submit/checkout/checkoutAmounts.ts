import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { getProPriceCentsForSession } from '@/domain/calls/pricingOptionRules';
import { dollarsToCents } from '@/domain/money/money';
import type { SubmissionCheckoutData } from '@/domain/submissions/submission';

export interface ChargedItem {
  readonly name: string;
  readonly amount: number;
}

/** What a submission costs, in cents. */
interface CheckoutAmounts {
  readonly listPrice: number;
  /** Null where the list price applies. */
  readonly reducedPrice: number | null;
  readonly total: number;
  /** They add up to the total. */
  readonly items: readonly ChargedItem[];
}

export function getCheckoutAmounts(
  { submission, serviceFee, applyServiceFee }: SubmissionCheckoutData,
  option: PricingOption,
): CheckoutAmounts {
  const { category } = submission;
  const listPrice = dollarsToCents(String(option.price));
  const reducedPrice = getProPriceCentsForSession(null, option) || null;
  const fee = (applyServiceFee && serviceFee) || 0;
  const name = [category.owner.fullName, option.title, category.title].join(' - ');
  const items = [{ name, amount: reducedPrice ?? listPrice }];
  if (fee) items.push({ name: t('pelgraServiceFee'), amount: fee });
  return { listPrice, reducedPrice, items, total: items.reduce((sum, { amount }) => sum + amount, 0) };
}
