import { seededShuffle } from '@/core/lists';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import type { Work } from '@/domain/works/work';

interface SuggestionSources {
  /** Who needs no suggestion: the viewer, with what they represent, and the profile on the page. */
  readonly excludedIds: readonly number[];
  /** The profile's own works: their teams come first. */
  readonly hotWorks: readonly Work[];
  readonly nearbyMembers: readonly ProfileWithWork[];
  readonly forYouWorks: readonly Work[];
  /** The same seed gives the same order. */
  readonly seed: number;
}

/** People to follow next, each once and with something they made. */
export function suggestProfiles(sources: SuggestionSources): ProfileWithWork[] {
  const seenWorkIds = new Set<number>();
  const takenIds = new Set<number>();
  const isEligible = (profile: Profile) =>
    !sources.excludedIds.includes(profile.id) &&
    profile.securityLevel > UnclaimedLevel &&
    !profile.followed &&
    !profile.collabed &&
    !profile.blockStatus;
  const take = (profile: Profile) => !takenIds.has(profile.id) && takenIds.add(profile.id);

  const takeFromWorks = (works: readonly Work[]) =>
    works.flatMap((work): ProfileWithWork[] => {
      if (seenWorkIds.has(work.id)) return [];
      seenWorkIds.add(work.id);
      const profile = work.credits.find((credit) => isEligible(credit.creditedProfile))?.creditedProfile;
      return profile && take(profile) ? [{ profile, works: [work] }] : [];
    });

  const team = takeFromWorks(sources.hotWorks);
  const nearby = sources.nearbyMembers.filter(
    ({ profile, works }) => works.length > 0 && isEligible(profile) && take(profile),
  );
  const others = [...takeFromWorks(sources.forYouWorks), ...nearby];
  seededShuffle(sources.seed, others);
  return [...team, ...others];
}
