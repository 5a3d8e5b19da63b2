import type { ProfileSocial } from '@/domain/profile/profile';

type EngagementLevel = 'Low' | 'Med' | 'High';

/** From this rank on, in the order of the scores 2 to 5. */
const SCORE_RANKS = [0.03, 0.04, 0.065, 0.117];

/** How many of its followers a profile of that size can expect to like a post. */
interface EngagementBand {
  readonly below: number;
  readonly instagram: number;
  readonly facebook: number;
}

const ENGAGEMENT_BANDS: readonly EngagementBand[] = [
  { below: 1000, instagram: 0.08, facebook: 0.04 },
  { below: 5000, instagram: 0.057, facebook: 0.006 },
  { below: 10_000, instagram: 0.038, facebook: 0.0015 },
  { below: 100_000, instagram: 0.018, facebook: 0.001 },
  { below: Infinity, instagram: 0.015, facebook: 0.001 },
];

type Reach = Partial<ProfileSocial>;

export function calcSocialRank({ instagramFollowerCount = 0, instagramEngagementRate = 0 }: Reach): number {
  return ((instagramFollowerCount * instagramEngagementRate) / 3200 + 0.05) / 2;
}

/** From 1 to 5. */
export function calcSocialScore(social: Reach): number {
  const rank = calcSocialRank(social);
  return 1 + SCORE_RANKS.filter((lowest) => rank > lowest).length;
}

export function formatReachCount(count: number): string {
  if (count === 0) return '--';
  if (count < 100) return String(count);
  return count < 1000 ? `0.${Math.floor(count / 100)}k` : `${Math.floor(count / 1000)}k`;
}

export function getReachCount({ instagramFollowerCount = 0 }: Reach): string {
  return formatReachCount(instagramFollowerCount);
}

export function getInstagramEngagementLevel(followerCount: number, rate: number): EngagementLevel {
  return getEngagementLevel(rate, getBand(followerCount).instagram);
}

export function getFacebookEngagementLevel(followerCount: number, rate: number): EngagementLevel {
  return getEngagementLevel(rate, getBand(followerCount).facebook);
}

function getBand(followerCount: number): EngagementBand {
  return ENGAGEMENT_BANDS.find(({ below }) => followerCount < below) ?? ENGAGEMENT_BANDS.at(-1)!;
}

function getEngagementLevel(rate: number, expectedRate: number): EngagementLevel {
  const step = (expectedRate * 2) / 3;
  if (rate < step) return 'Low';
  return rate < 2 * step ? 'Med' : 'High';
}
