import type { KeyedRecord } from '@/core/store/keyedRecord';
declare module '@/core/store/storeState' {
  interface StoreState {
    readonly rosterCountsByAgencySlug?: KeyedRecord<StatusCounts> | null;
    readonly rosterStatusUpdatesByAgencySlug?: KeyedRecord<RosterStatusUpdates> | null;
  }
}

/** An agency's roster entries by review status. */
export interface StatusCounts {
  readonly verified: number;
  readonly unverified: number;
  readonly rejected: number;
}

/** What the member's own actions did to roster entries since the roster was last loaded. */
export interface RosterStatusUpdates {
  readonly refreshKey: string;
  /** By the talent's slug. */
  readonly updates: { readonly [slug: string]: keyof StatusCounts | 'removed' };
}
