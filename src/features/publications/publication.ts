import type { PublicationStatus, PublicationType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

/** What a magazine made of one of its calls: an issue, or a feature on its website or on Instagram. */
export interface Publication {
  readonly id: number;
  /** Unique within its owner only. */
  readonly slug: string;
  readonly owner: Pick<Profile, 'id' | 'slug' | 'fullName'>;
  readonly submissionCategoryId: number;
  readonly title: string;
  readonly publicationType: PublicationType;
  /** The slug of its genre. */
  readonly contentCategorySlug: string;
  readonly description: string | null;
  /** In milliseconds since the epoch. */
  readonly releaseDate: number | null;
  /** Where it can be bought. */
  readonly publicationUrl: string | null;
  /** Where it can be seen online. */
  readonly viewUrl: string | null;
  readonly status: PublicationStatus;
  readonly cover: PublicationCoverFile | null;
  /** Only the service knows what it says. */
  readonly stockList: unknown;
}

interface PublicationCoverFile {
  readonly uuid: string;
  readonly extension: string;
}

/** One story of a publication. */
export interface Editorial {
  readonly id: number;
  readonly slug: string;
  readonly title: string;
}

/** Whether it is a magazine, with a cover and a day on which it comes out. */
export function isPublicationTypeIssue(publicationType: string | null | undefined): boolean {
  return publicationType === 'print' || publicationType === 'digital';
}
