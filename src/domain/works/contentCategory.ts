import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { Profile } from '@/domain/profile/profile';

import type { Work } from './work';

declare module '@/core/store/storeState' {
  interface StoreState {
    /** False after an unfollow. */
    readonly contentCategoriesFollowedSet?: KeyedRecord<boolean> | null;
    readonly contentCategoryHeroWorks?: KeyedRecord<Work> | null;
  }
}

type ShortProfile = Pick<Profile, 'slug' | 'fullName'>;

/** A genre that works carry and members follow, or a free tag. */
export interface ContentCategory {
  readonly id?: number;
  readonly slug: string;
  readonly displayName?: string;
  readonly categoryType?: 'genre' | 'hashtag';
  readonly approved?: boolean;
  readonly adminOnly?: boolean;
  readonly description?: string | null;
  /** Whether the viewer follows it; absent when the answer does not say. */
  readonly followed?: boolean;
  readonly createdDate?: number;
  readonly dateUpdated?: number;
  readonly dateDeleted?: number | null;
  readonly createdBy?: ShortProfile | null;
  readonly approvedBy?: ShortProfile | null;
  readonly updatedBy?: ShortProfile | null;
  readonly deletedBy?: ShortProfile | null;
}
