import { useEffect, useEffectEvent, useRef } from 'react';

import { getJobPaymentInfo } from '@/features/jobs/jobPaymentInfo';
import type { JobPost } from '@/features/jobs/jobPost';

import type { JobContract } from '../jobContract';

/** Runs `onChange` when a contract stands elsewhere: nobody may agree to terms, or end a job, that they did not see. */
export function useTermsChange(jobPost: JobPost, contract: JobContract, onChange: () => void) {
  const terms = JSON.stringify([jobPost.status, contract.status, getJobPaymentInfo(contract)]);
  const seenTerms = useRef(terms);
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (seenTerms.current === terms) return;
    seenTerms.current = terms;
    change();
  }, [terms]);
}
