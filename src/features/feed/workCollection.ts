import type { FeedRow, SearchRow, Work } from '@/features/work/work';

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
}

export type WorkCollectionEntry = FeedRow | SearchRow | Readonly<Record<string, unknown>> | null;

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
  readonly excludedSensitiveWorks?: number;
}
