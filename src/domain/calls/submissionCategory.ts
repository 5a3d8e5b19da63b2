import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

import type { PricingOption } from './pricingOption';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly submissionCategoriesBySlugs?: KeyedRecord<SubmissionCategory> | null;
    readonly detailedSubmissionCategoriesBySlugs?: KeyedRecord<SubmissionCategory> | null;
    readonly getPublishedSectionCovers?: KeyedRecord<Work> | null;
  }
}

/** A call for work. Dates are milliseconds since the epoch. */
export interface SubmissionCategory {
  readonly id: number;
  readonly owner: Profile;
  /** Unique within its owner only. */
  readonly slug: string;
  readonly title: string;
  readonly heroUuid: string | null;
  readonly heroHasSensitiveContent: boolean;
  readonly medium: 'print' | 'social' | 'web' | 'digital';
  /** Slugs; the first is the call's main genre. */
  readonly genres: readonly string[];
  readonly themeType: string;
  readonly visibility: 'public' | 'unlisted';
  /** For information only: takes no submissions. */
  readonly listingOnly: boolean;
  readonly publishedDate: number | null;
  readonly openDate: number;
  readonly closeDate: number | null;
  readonly archivedDate: number | null;
  readonly expectedPublicationDate: number | null;
  readonly expectedDaysUntilPublished: number | null;
  readonly autoRejectDays: number;
  readonly exclusivityRequired: boolean;
  readonly exclusivityReleaseDays: number | null;
  readonly minImages: number;
  readonly maxImages: number;
  readonly allowedExtensions: readonly string[];
  readonly imageColorProfile: string;
  /** Alternatives of each other. */
  readonly imageRequirements: readonly CallImageRequirement[];
  readonly videoRequirements: readonly unknown[];
  readonly strictImageRequirements: boolean;
  readonly receivedText: string;
  readonly acceptText: string;
  readonly rejectText: string;
  readonly cancelText: string;
  readonly saved: boolean;
  readonly sponsored: boolean;
  readonly publicCategoryCount: number;

  /** A call is the detailed record exactly when it has these four keys, whatever their values. */
  readonly ownerId?: number;
  readonly copyrightOwnerOnly?: boolean;
  readonly lockOnAccept?: boolean;
  readonly wardrobeCreditsRequired?: boolean;

  readonly summary?: unknown;
  readonly dateCreated?: number;
  readonly creator?: Profile;
  readonly guidelines?: unknown;
  readonly pricingOptions?: readonly PricingOption[];

  readonly adminTags?: readonly string[];
  readonly adminCaption?: string;
  readonly boost?: number;
  readonly ownerBoost?: number;
}

/** One allowed image size, in pixels; 0 counts as not set. */
export interface CallImageRequirement {
  readonly id: number;
  readonly displayUnits: 'px' | 'in';
  readonly pixelsPerInch: number | null;
  readonly minWidthPixels: number | null;
  readonly maxWidthPixels: number | null;
  readonly minHeightPixels: number | null;
  readonly maxHeightPixels: number | null;
}

/** A call that the member saved. */
export interface SavedSubmissionCategory {
  readonly category: SubmissionCategory;
}
