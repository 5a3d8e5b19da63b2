import type { ProfileLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileSocial } from '@/domain/profile/profile';

import { random, type Random } from '../random';

/** Where the scale from the least to the best known begins for each. */
const FAME = { basic: 0, founding: 0.25, pro: 0.4, elite: 0.7 } as const;

/** Most are followed by few elsewhere, a few by very many. */
export const createReach = (level: ProfileLevel, r: Random): ProfileSocial => ({
  instagramFollowerCount: Math.round(400 * 250 ** (FAME[level] + (1 - FAME[level]) * r.next())),
  instagramEngagementRate: Number(r.between(0.008, 0.07).toFixed(3)),
});

/** How many follow an organisation, at least and at most, beside the members that this world knows by name. */
const CROWDS = {
  elite: [9000, 26_000],
  pro: [1200, 6400],
  founding: [400, 1800],
  basic: [30, 420],
} as const;
/** Every member is told to follow us. */
const OWN_CROWD = 48_210;

export function createCrowd({ id, slug, profileLevel, securityLevel, notable }: Profile): number {
  if (slug === 'pelgra') return OWN_CROWD;
  if (securityLevel < 20) return 0;
  const [least, most] = CROWDS[profileLevel];
  return Math.round(random('crowd', id).between(least, most) * (notable ? 1.4 : 1));
}
