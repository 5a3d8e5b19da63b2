import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { BlockStatus, Profile } from '@/domain/profile/profile';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly worksBySlug?: KeyedRecord<Work> | null;
  }
}

/** One photo with everyone who made it. Dates are milliseconds since the epoch. */
export interface Work {
  readonly id: number;
  readonly slug: string;
  readonly uuid: string;
  readonly type: string;
  readonly extension: string;
  readonly width: number;
  readonly height: number;
  readonly duration?: null;
  readonly externalId?: null;
  readonly caption: string | null;
  readonly wardrobeCreditsText: string | null;
  readonly primaryCategory: string | null;
  readonly tags: readonly string[];
  readonly credits: readonly Credit[];
  readonly editRights: readonly WorkEditRight[];
  readonly uploaderProfileId: number;
  readonly isPrivate: boolean;
  readonly hasSensitiveContent: boolean;
  /** Whether the viewer loves it; absent in answers that do not say. */
  readonly loved?: boolean;
  readonly muted: boolean;
  readonly loveCount: number;
  readonly commentCount: number;
  readonly shareCount: number;
  readonly dateCreated: number;
  readonly dateMadePublic: number | null;
  readonly deletedDate: number | null;
  readonly blockStatus: BlockStatus | null;
  readonly feedRow?: FeedRow | null;
  readonly searchRow?: SearchRow | null;
}

export interface Credit {
  /** 0 or below until the credit is saved. */
  readonly id: number;
  readonly status: 'approved' | 'suggested';
  readonly creditedProfile: Profile;
  readonly specialtyNames: readonly string[];
  readonly copyrightHolder: boolean;
  readonly canEditWork: boolean;
  readonly showInPortfolio: boolean;
  /** Where the profile is tagged, as fractions of the image's width and height. */
  readonly coord: { readonly x: number; readonly y: number } | null;
  readonly dateCreated: number;
  readonly deletedDate: number | null;
  readonly deletedBy?: unknown;
  readonly suggestedByProfile?: Profile;
}

export interface WorkEditRight {
  readonly id: number;
  readonly profile: Pick<Profile, 'id' | 'slug' | 'fullName'>;
  readonly overrideCredits: boolean;
  /** False where others may show the work, too. */
  readonly isExclusive?: boolean;
  readonly contentType?: string | null;
  readonly contentTypeId?: number | null;
}

export interface FeedRow {
  readonly score: number;
  readonly scoreBoost: number;
  readonly freshBoost: number;
  readonly showDate: number;
  readonly editorialCount?: number;
  readonly editorialId?: number | null;
  readonly postCount?: number;
  readonly postSumScore?: number;
}

export interface SearchRow {
  readonly distance: number;
  readonly normDistance: number;
  readonly normLoveCount: number;
}
