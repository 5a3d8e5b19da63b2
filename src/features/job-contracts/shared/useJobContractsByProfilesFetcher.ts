import { useState } from 'react';

import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';
import { JOB_CONTRACTS, type JobContractAndPost } from '@/domain/jobs/jobContractApi';

import { createSharedContractsLoader, type SharedContractsQuery } from './createSharedContractsLoader';

/** The jobs that one of two profiles offered and the other wanted, in a range of dates; null without one. */
export function useJobContractsByProfilesFetcher({
  profile,
  otherProfile,
  ...range
}: SharedContractsQuery): FetcherResult<JobContractAndPost[] | null> {
  const [load] = useState(createSharedContractsLoader);
  const query = {
    profile: { id: profile.id, slug: profile.slug },
    otherProfile: { id: otherProfile.id, slug: otherProfile.slug },
    ...range,
  };
  return useFetcher(load, query, { about: JOB_CONTRACTS });
}
