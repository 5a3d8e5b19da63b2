import type { ProfileDupeReport } from '@/features/profile/profileDupe';

import type { Db } from '../db';
import type { Member } from './members';
import { getLikeness, secondProfiles } from './secondProfiles';

/** How much two profiles have in common, and what stands against joining the other one to the first. */
export function createDupeReport(db: Db, member: Member, other: Member): ProfileDupeReport {
  const nameScore = getLikeness(member, other);
  const instagramScore = compareInstagram(member, other);
  const cityScore = Number(member.profile.cityName === other.profile.cityName);
  const specialtyScore = Number(member.profile.defaultSpecialtyName === other.profile.defaultSpecialtyName);
  const score = nameScore * 0.5 + instagramScore * 0.3 + cityScore * 0.1 + specialtyScore * 0.1;
  const { obstacles, mustStay } = db.get(secondProfiles).judge(member, other);
  const isWrongWay = other.profile.securityLevel > 0 && member.profile.securityLevel === 0;
  return {
    confidenceScore: Math.max(0, score),
    confidenceScoreFactors: { nameScore, instagramScore, cityScore, specialtyScore },
    reasonsCantBeMerged:
      other === member
        ? ['sameProfile']
        : [
            ...(other.profile.profileType === member.profile.profileType ? [] : ['differentProfileTypes']),
            ...(isWrongWay ? ['claimedIntoUnclaimed'] : []),
            ...obstacles,
          ],
    mustBeDestinationToMerge: isWrongWay || mustStay,
    searchResult: { matchScore: nameScore, matchReasons: ['Name'] },
  };
}

/** Two accounts speak against one person. */
function compareInstagram({ profile }: Member, other: Member): number {
  const { instagramUrl } = other.profile;
  if (!profile.instagramUrl || !instagramUrl) return 0;
  return profile.instagramUrl === instagramUrl ? 1 : -1;
}
