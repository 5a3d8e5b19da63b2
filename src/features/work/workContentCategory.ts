import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { ContentCategory } from '@/features/feed/contentCategory';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly workContentCategoriesBySlug?: KeyedRecord<readonly WorkContentCategoryEntry[]> | null;
  }
}

/** One genre of one work, as staff see it. */
export interface WorkContentCategoryEntry {
  readonly contentCategory: ContentCategory;
  readonly workContentCategory: {
    readonly isPrimary: boolean;
    readonly weight: number;
    readonly boost?: number | null;
    readonly muted: boolean;
    readonly dateMuted?: number | null;
    readonly showDate?: number | null;
    readonly dateCreated: number;
    readonly createdBy?: number | null;
    readonly dateDeleted?: number | null;
  };
}
