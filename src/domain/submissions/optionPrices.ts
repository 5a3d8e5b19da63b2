import { canMakeSubmissionPayments } from '@/core/settings/thisPlatform';
import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

/** Records may lack the reduced price. */
type OptionPrices = Pick<PricingOption, 'price'> & Partial<Pick<PricingOption, 'proPrice'>>;

/** What everybody pays in place of the price; null where the option has no reduced price. */
export const getReducedPrice = ({ proPrice }: OptionPrices): number | null =>
  proPrice === null || proPrice === undefined || proPrice === '' ? null : readPrice(proPrice);

export const getListPrice = ({ price }: OptionPrices): number => readPrice(price);

const readPrice = (price: string | number) => parseFloat(String(price)) || 0;

/** "$25", "$19.99" or "Free". */
export function formatPrice(dollars: number): string {
  if (dollars === 0) return toTitleCase(t('free'));
  return formatCurrencyAmount(Math.round(dollars * 100), USD_SYMBOL, { truncateIfRound: true });
}

/** Tells the member where the option can't be paid for. */
export function canSelectPaidOption(option: OptionPrices): boolean {
  const isFree = (getReducedPrice(option) ?? getListPrice(option)) === 0;
  if (isFree || canMakeSubmissionPayments()) return true;
  showPaidOptionNotAvailableWarning();
  return false;
}

export function showPaidOptionNotAvailableWarning(): void {
  void showAlertDialog({
    title: t('paidOptionsNotAvailable'),
    message: t('paidOptionsNotAvailableDesc', { platform: 'Android' }),
  });
}
