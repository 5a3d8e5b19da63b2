import { PendingLevel } from '@/core/vocabulary/enums';

import type { Profile } from './profile';

/** Reasons against joining two profiles that the member can clear up while doing it. */
const TOLERATED_REASONS = [
  'bothMustBeDestinationToMerge',
  'missingIdentityVerification',
  'ownershipVerificationRequired',
  'bothHaveFinishedSubmissions',
  'bothHaveSubscription',
  'bothHavePaymentOnFile',
];
const MIN_STAFF_CONFIDENCE = 0.5;

/** Members know which profiles are theirs; staff go by how sure the service is. */
export function canProfileDupeBeMergedByUser(
  dupe: { readonly confidenceScore: number; readonly reasonsCantBeMerged: readonly string[] },
  isViewedByAdmin = false,
): boolean {
  return (
    (!isViewedByAdmin || dupe.confidenceScore > MIN_STAFF_CONFIDENCE) &&
    dupe.reasonsCantBeMerged.every((reason) => TOLERATED_REASONS.includes(reason))
  );
}

export function shouldProfileDupeBeShownDuringSignup(dupe: {
  readonly profile: Pick<Profile, 'securityLevel'>;
  readonly publicWorkCount: number;
  readonly collabCount: number;
  readonly finishedSubmissionCount: number;
}): boolean {
  const hasContent = dupe.publicWorkCount || dupe.collabCount || dupe.finishedSubmissionCount;
  return Boolean(hasContent) || dupe.profile.securityLevel >= PendingLevel;
}
