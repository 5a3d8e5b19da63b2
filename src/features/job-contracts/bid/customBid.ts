import type { JobRateType } from '@/core/vocabulary/enums';
import { getPaymentCents } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { DEFAULT_CURRENCY_CODE, getAmountToEdit, parseTypedAmount } from '@/domain/money/money';

/** A bid as its fields hold it. */
export interface CustomBid {
  readonly currencyCode: string;
  readonly amount: string;
  readonly rateType: JobRateType;
}

export function createCustomBid(payment: JobPaymentInfo): CustomBid {
  const { isPaid, currencyCode, rateType } = payment;
  return {
    currencyCode: currencyCode || DEFAULT_CURRENCY_CODE,
    amount: getAmountToEdit(isPaid ? getPaymentCents(payment) : 0), // who makes a job unpaid leaves its old sum there
    rateType: !rateType || rateType === 'negotiable' ? 'hourly' : rateType,
  };
}

/** Nothing typed is unpaid work. */
export function readCustomBid({ currencyCode, amount, rateType }: CustomBid): JobPaymentInfo {
  const parts = parseTypedAmount(amount);
  const isPaid = parts.currencyMajorPart !== 0 || parts.currencyMinorPart !== 0;
  return { isPaid, currencyCode, rateType, ...parts };
}
