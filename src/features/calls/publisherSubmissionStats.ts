import type { KeyedRecord } from '@/core/store/keyedRecord';
declare module '@/core/store/storeState' {
  interface StoreState {
    /** By the request's parameters, as JSON. */
    readonly publisherStatsByParams?: KeyedRecord<PublisherSubmissionStats> | null;
  }
}

export interface PublisherSubmissionStats {
  /** 0 to 100 */
  readonly categoryAcceptPercent: number;
  /** 0 to 100 */
  readonly publisherAcceptPercent: number;
  /** 0 to 1; 1 is the publisher with the most submissions. */
  readonly submissionVolumePercentileRank: number;
}
