import isDeepEqual from 'fast-deep-equal';

import type { JobRateType } from '@/core/vocabulary/enums';
import { getPaymentCents } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import { DEFAULT_CURRENCY_CODE, getAmountToEdit, parseTypedAmount } from '@/domain/money/money';

/**
 * Whether a post says already that it is paid. A new draft is unpaid and negotiable before anybody was asked, so that
 * counts as an answer only once the post has a description.
 */
export function getPaymentAnswer({
  isPaid,
  rateType,
  description,
}: Pick<JobPost, 'isPaid' | 'rateType' | 'description'>): boolean | null {
  if (isPaid) return description || rateType !== 'negotiable' ? true : null;
  return description ? false : null;
}

/** A payment as its fields hold it. */
export interface Budget {
  readonly rateType: JobRateType | null;
  readonly currencyCode: string;
  readonly amount: string;
}

export function getBudget(post: JobPaymentInfo): Budget {
  return {
    rateType: post.rateType,
    currencyCode: post.currencyCode || DEFAULT_CURRENCY_CODE,
    amount: getCurrencyAmount(post),
  };
}

/** The amount as its field begins with it. */
export const getCurrencyAmount = (payment: Pick<JobPaymentInfo, 'currencyMajorPart' | 'currencyMinorPart'>) =>
  getAmountToEdit(getPaymentCents(payment));

/** Whether both pay the same, however their amounts are typed. */
export function isSameBudget(a: Budget, b: Budget): boolean {
  if (a.rateType !== b.rateType) return false;
  const hasSameAmount = isDeepEqual(parseTypedAmount(a.amount), parseTypedAmount(b.amount));
  return a.rateType === 'negotiable' || (a.currencyCode === b.currencyCode && hasSameAmount);
}

/** An amount below zero is none. */
export function isAmountEntered(amount: string): boolean {
  const { currencyMajorPart, currencyMinorPart } = parseTypedAmount(amount);
  return !amount.includes('-') && Boolean(currencyMajorPart || currencyMinorPart);
}
