import type { Member } from './members';
import { getLikeness } from './secondProfiles';

/** How much two profiles have in common. */
export function createDupeReport(member: Member, other: Member) {
  const nameScore = getLikeness(member, other);
  const instagramScore = Number(member.profile.instagramUrl === other.profile.instagramUrl);
  const cityScore = Number(member.profile.cityName === other.profile.cityName);
  const specialtyScore = Number(member.profile.defaultSpecialtyName === other.profile.defaultSpecialtyName);
  return {
    confidenceScore: nameScore * 0.5 + instagramScore * 0.3 + cityScore * 0.1 + specialtyScore * 0.1,
    confidenceScoreFactors: { nameScore, instagramScore, cityScore, specialtyScore },
    reasonsCantBeMerged:
      other.profile.profileType === member.profile.profileType ? [] : ['differentProfileTypes'],
    mustBeDestinationToMerge: other.profile.securityLevel > 30,
    searchResult: { matchScore: nameScore, matchReasons: ['Name'] },
  };
}
