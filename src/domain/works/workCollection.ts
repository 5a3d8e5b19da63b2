import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { FollowingFeedEntry } from '@/features/photos/sources/followingFeedWorks';

import type { FeedRow, SearchRow, Work } from './work';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly workCollectionsById?: KeyedRecord<WorkCollection> | null;
  }
}

/** An ordered list of works in the store; the first piece of its id names the source. */
export interface WorkCollection {
  readonly id: string;
  readonly slugs: readonly string[] | null;
  readonly entriesBySlug: Readonly<Record<string, WorkCollectionEntry>> | null;
  /** The work that a detail screen opened on this collection shows now. */
  readonly focusedSlug: string | null;
  readonly invalidatedAt?: number | null;
  readonly complete: boolean;
  readonly excludedSensitiveWorks: number | null;
  /** It was loaded without sensitive works: no list for who may see them. */
  readonly isWithoutSensitive?: boolean;
}

/** What the source says about a work's place in the list. */
export type WorkCollectionEntry = FeedRow | SearchRow | FollowingFeedEntry | null;

export interface WorkCollectionFetchParams {
  readonly collectionId: string;
  readonly offset: number;
  readonly limit: number;
  readonly extraParams?: Readonly<Record<string, unknown>>;
  readonly excludeSensitiveContent?: boolean;
}

export interface WorkCollectionPage {
  readonly works: readonly Work[];
  readonly entries?: readonly WorkCollectionEntry[];
  readonly total?: number | null;
  readonly complete?: boolean | null;
  /** How many sensitive works of the service's page were taken out of it. */
  readonly excludedSensitiveWorks?: number;
  /** The same for works that have no place in the list, such as the one that a search started from. */
  readonly omittedWorks?: number;
}
