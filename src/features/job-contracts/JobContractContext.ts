import { createContext, use } from 'react';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';

import type { JobContractDetailState } from './state/jobContractDetailState';

/** What every view of one contract needs. Whoever provides it also draws the state's `modalContent`. */
export interface JobContractContextValue extends Omit<JobContractDetailState, 'modalContent'> {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  /** What happened to the contract and its post, the newest first. */
  readonly activity: readonly ChangeLogEntryProps[];
  readonly onViewProposal: () => void;
}

export const JobContractContext = createContext<JobContractContextValue | null>(null);

export function useJobContractContext(): JobContractContextValue | null {
  return use(JobContractContext);
}
