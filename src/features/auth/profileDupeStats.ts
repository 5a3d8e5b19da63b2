import type { KeyedRecord } from '@/core/store/keyedRecord';
declare module '@/core/store/storeState' {
  interface StoreState {
    readonly profileDupeStats?: KeyedRecord<ProfileDupeStats> | null;
  }
}

/** How many profiles may be second ones of the same member. */
export interface ProfileDupeStats {
  readonly dupeReportTotalCount: number;
  readonly mergeableDupeReportTotalCount: number;
  readonly mergeableDupeReportClaimedCount: number;
}
