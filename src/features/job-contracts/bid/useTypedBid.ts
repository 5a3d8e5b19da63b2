import { use, useState } from 'react';

import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import { jobPaymentInfoEquals, parseJobPaymentInfo } from '@/domain/jobs/jobPaymentInfo';

import { ContractStepContext } from '../sheets/ContractStep';
import { getBidPlace } from '../sheets/stepNotes';
import type { JobContractBidOption } from './getJobContractBidOptions';

/** The sum that a member was typing when the sheet was dragged away, or null; and what keeps the next one. */
export function useTypedBid({ paymentInfo: fallback }: JobContractBidOption) {
  const { contractId } = use(ContractStepContext);
  const place = contractId === null ? null : getBidPlace(contractId);
  const [typedBid] = useState(() => {
    const stored = place && getUnsent(place);
    return isRecord(stored) ? parseJobPaymentInfo(stored, fallback) : null;
  });

  const keepBid = ({ type, paymentInfo }: JobContractBidOption) => {
    if (!place) return;
    const isTyped = type === 'custom' && !jobPaymentInfoEquals(paymentInfo, fallback);
    if (isTyped && paymentInfo.isPaid) keepUnsent(place, paymentInfo);
    else dropUnsent(place);
  };
  return [typedBid, keepBid] as const;
}
