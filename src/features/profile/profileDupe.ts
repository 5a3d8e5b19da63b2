import type { Profile } from '@/domain/profile/profile';

/** Another profile that may belong to the same person. */
export interface ProfileDupe extends ProfileDupeReport {
  readonly profile: Profile;
  readonly loginMethods: { readonly facebook?: boolean; readonly apple?: boolean; readonly google?: boolean };
  readonly publicWorkCount: number;
  readonly collabCount: number;
  readonly finishedSubmissionCount: number;
}

/** How likely two profiles are the same person's, and what stands against joining them. */
export interface ProfileDupeReport {
  /** From 0 to 1. */
  readonly confidenceScore: number;
  readonly confidenceScoreFactors?: {
    readonly nameScore: number;
    readonly instagramScore: number;
    readonly cityScore: number;
    readonly specialtyScore: number;
  };
  readonly reasonsCantBeMerged: readonly string[];
  readonly mustBeDestinationToMerge: boolean;
  readonly searchResult?: { readonly matchScore: number; readonly matchReasons: readonly string[] };
}
