import type { WorkMetadataStatus } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

import type { Work } from './work';

/** What the service's analysis found in a work's picture. Dates are milliseconds since the epoch. */
export interface WorkMetadata {
  /** Present in lists. */
  readonly work?: Work;
  readonly dateCreated: number;
  readonly dateUpdated: number | null;
  /** Labels and sensitive content. */
  readonly processingStatus: WorkMetadataStatus;
  readonly processingFailedReason: string | null;
  /** Genres. */
  readonly imageClassifierStatus: WorkMetadataStatus | null;
  readonly imageClassifierFailedReason: string | null;
  /** Like the one above null for pictures that were analysed before there was this pass. */
  readonly imageFeaturesStatus: WorkMetadataStatus | null;
  readonly imageFeaturesFailedReason: string | null;
  readonly failureCount: number;
  /** Lists by kind. The analysis is another company's: each part may be missing, or of another kind. */
  readonly metadataJson: Readonly<Record<string, unknown>> | null;
  readonly imageInfoExif: Readonly<Record<string, unknown>> | null;
  readonly imageClassifierJson: { readonly probabilities?: Readonly<Record<string, number>> } | null;
  /** "set_by_user" when the member set the mark. */
  readonly sensitiveContentReason: string | null;
  readonly workHasSensitiveContent: boolean | null;
}

/** One change of a work's mark for sensitive content. */
export interface WorkSensitiveContentHistory {
  readonly id: number;
  readonly hasSensitiveContent: boolean;
  readonly reason: string | null;
  /** Null when the analysis made the change. */
  readonly changedBy: Pick<Profile, 'slug' | 'fullName'> | null;
  readonly dateChanged: number;
}
