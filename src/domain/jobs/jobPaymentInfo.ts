import { isRecord } from '@/core/errors';
import { type JobRateType, jobRateTypes } from '@/core/vocabulary/enums';

import type { JobPaymentInfo } from './jobPost';

/** The payment of a post, a contract or a bid. */
export function getJobPaymentInfo(
  record: JobPaymentInfo,
  { paidNegotiableAllowed }: { readonly paidNegotiableAllowed: boolean } = { paidNegotiableAllowed: true },
): JobPaymentInfo {
  const { isPaid, rateType, currencyCode, currencyMajorPart, currencyMinorPart } = record;
  return {
    isPaid: isPaid && (paidNegotiableAllowed || rateType !== 'negotiable'),
    rateType,
    currencyCode,
    currencyMajorPart,
    currencyMinorPart,
  };
}

export const getPaymentCents = ({
  currencyMajorPart,
  currencyMinorPart,
}: Pick<JobPaymentInfo, 'currencyMajorPart' | 'currencyMinorPart'>) =>
  (currencyMajorPart ?? 0) * 100 + (currencyMinorPart ?? 0);

/** A post may leave the sum open. A bid that names none asks for none. */
export function getBidPaymentInfo(bid: JobPaymentInfo): JobPaymentInfo {
  const payment = getJobPaymentInfo(bid);
  return { ...payment, isPaid: payment.isPaid && getPaymentCents(payment) !== 0 };
}

/** What the value says about a payment; the fallback says the rest. */
export function parseJobPaymentInfo(value: unknown, fallback: JobPaymentInfo): JobPaymentInfo {
  if (!isRecord(value)) return fallback;
  const { isPaid, rateType, currencyCode, currencyMajorPart, currencyMinorPart } = value;
  return {
    isPaid: typeof isPaid === 'boolean' ? isPaid : fallback.isPaid,
    rateType: parseJobRateType(rateType) ?? fallback.rateType,
    currencyCode: typeof currencyCode === 'string' ? currencyCode : fallback.currencyCode,
    currencyMajorPart: typeof currencyMajorPart === 'number' ? currencyMajorPart : fallback.currencyMajorPart,
    currencyMinorPart: typeof currencyMinorPart === 'number' ? currencyMinorPart : fallback.currencyMinorPart,
  };
}

export function parseJobRateType(value: unknown): JobRateType | null {
  return jobRateTypes.find((rateType) => rateType === value) ?? null;
}

/** Whether `other` pays the same as the first. Unpaid is unpaid, whatever else it says. */
export function jobPaymentInfoEquals(reference: JobPaymentInfo, other: JobPaymentInfo): boolean {
  if (!reference.isPaid) return !other.isPaid;
  return (
    other.isPaid &&
    reference.rateType === other.rateType &&
    reference.currencyCode === other.currencyCode &&
    reference.currencyMajorPart === other.currencyMajorPart &&
    reference.currencyMinorPart === other.currencyMinorPart
  );
}
