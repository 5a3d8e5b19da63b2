import { t } from '@/core/texts/translations';
import { formatCurrencyAmount, getCurrencyCodeOptions } from '@/domain/money/money';

import { getPaymentCents } from './jobPaymentInfo';
import type { JobPaymentInfo } from './jobPost';

const RATE_SUFFIXES: Readonly<Record<string, string>> = { hourly: '/hr', daily: '/day' };

interface PaymentOptions {
  /** A payment without an amount counts as none. */
  readonly isPaidAmountRequired?: boolean;
}

export function isPaidJob(payment: JobPaymentInfo, { isPaidAmountRequired }: PaymentOptions): boolean {
  return payment.isPaid && (getPaymentCents(payment) !== 0 || !isPaidAmountRequired);
}

/** "USD $25/hr" */
export function formatJobPaymentText(payment: JobPaymentInfo, options: PaymentOptions = {}): string {
  const { rateType, currencyCode } = payment;
  if (!isPaidJob(payment, options)) return t('unpaidJob');
  if (rateType === 'negotiable') return t('paidNegotiable');

  const currency = getCurrencyCodeOptions().find(({ value }) => value === currencyCode)?.label ?? '';
  const amount = formatCurrencyAmount(getPaymentCents(payment), null, { truncateIfRound: true });
  return `${currency}${amount}${RATE_SUFFIXES[rateType ?? ''] ?? ''}`;
}
