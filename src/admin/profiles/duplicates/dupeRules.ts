import type { Profile } from '@/domain/profile/profile';
import type { ProfileDupe } from '@/features/profile/profileDupe';

/** The duplicate goes into the profile, unless it has to stay. */
export function getMergeParams({ slug }: Pick<Profile, 'slug'>, dupe: ProfileDupe) {
  const other = dupe.profile.slug;
  return dupe.mustBeDestinationToMerge
    ? { sourceSlug: slug, destSlug: other }
    : { sourceSlug: other, destSlug: slug };
}

/** What stands against a merge. That a claimed profile can't go into an unclaimed one is no matter the other way round. */
export function getShownObstacles(dupe: ProfileDupe): readonly string[] {
  const { reasonsCantBeMerged: reasons, mustBeDestinationToMerge } = dupe;
  const isSolved = mustBeDestinationToMerge && reasons.length === 1 && reasons[0] === 'claimedIntoUnclaimed';
  return isSolved ? [] : reasons;
}

/** "Name: Ana Prado" */
export function formatProfileDupeReason(profile: Profile, reason: string): string {
  const { instagramUrl, fullName, cityName } = profile;
  if (reason.includes('Instagram')) return `${reason}: ${instagramUrl}`;
  return `${reason}: ${fullName}${reason.includes('Location') ? ` + ${cityName}` : ''}`;
}

/** 0.871 is "88%". */
export const toPercent = (score: number): string => `${Math.ceil(toHundredths(score))}%`;

/** 0.145 is 15. */
export const toPoints = (factor: number): number => Math.round(toHundredths(factor));

/** Without what the arithmetic adds to 0.07, or takes from 0.145. */
const toHundredths = (score: number): number => Number((score * 100).toFixed(8));
