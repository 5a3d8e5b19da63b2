import { t } from '@/core/texts/translations';
import { formatCurrencyAmount, getCurrencyCodeOptions } from '@/domain/money/money';

import type { JobPaymentInfo } from './jobPost';

const RATE_SUFFIXES: Readonly<Record<string, string>> = { hourly: '/hr', daily: '/day' };

interface PaymentOptions {
  /** A payment without an amount counts as none. */
  readonly isPaidAmountRequired?: boolean;
}

export function isPaidJob(payment: JobPaymentInfo, { isPaidAmountRequired }: PaymentOptions): boolean {
  const hasAmount = Boolean(payment.currencyMajorPart || payment.currencyMinorPart);
  return payment.isPaid && (hasAmount || !isPaidAmountRequired);
}

/** "USD $25/hr" */
export function formatJobPaymentText(payment: JobPaymentInfo, options: PaymentOptions = {}): string {
  const { rateType, currencyCode, currencyMajorPart, currencyMinorPart } = payment;
  if (!isPaidJob(payment, options)) return t('unpaidJob');
  if (rateType === 'negotiable') return t('paidNegotiable');

  const currency = getCurrencyCodeOptions().find(({ value }) => value === currencyCode)?.label ?? '';
  const cents = (currencyMajorPart ?? 0) * 100 + (currencyMinorPart ?? 0);
  const amount = formatCurrencyAmount(cents, null, { truncateIfRound: true });
  return `${currency}${amount}${RATE_SUFFIXES[rateType ?? ''] ?? ''}`;
}
