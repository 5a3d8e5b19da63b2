import { DEFAULT_JOB_TARGET_RADIUS_MILES } from '@/domain/jobs/jobOptions';
import type { JobCity, JobPost } from '@/domain/jobs/jobPost';
import { approvedJobCities } from '@/domain/jobs/jobPostRules';
import { parseCityInfo } from '@/domain/places/cities';

import type { JobPostChanges } from '../steps/stepProps';

/** Where the job is, and how far away its candidates may live. */
export interface JobPlace {
  readonly city: JobCity | null;
  readonly radiusMiles: number;
  readonly isCountryOnly: boolean;
}

type StoredPlace = Pick<JobPost, 'targetLocation' | 'targetLocationRadiusMiles' | 'requiredCountryCode'>;

/** A new post starts in a city that is open for jobs, and in its country only. */
export function getFirstPlace(post: StoredPlace, posterCity: unknown): JobPlace {
  const city = post.targetLocation ?? findApprovedCity(parseCityInfo(posterCity)?.displayName);
  const isCountryOnly = post.targetLocation === null || post.requiredCountryCode !== null;
  return { city, radiusMiles: getRadius(post), isCountryOnly };
}

/** What the post says, or the poster's own surroundings. */
export function getStoredPlace(post: StoredPlace, posterCity: unknown): JobPlace {
  const city = post.targetLocation ?? (parseCityInfo(posterCity) as JobCity | null);
  return { city, radiusMiles: getRadius(post), isCountryOnly: post.requiredCountryCode !== null };
}

export function getPlaceChanges({ city, radiusMiles, isCountryOnly }: JobPlace): JobPostChanges {
  return {
    targetLocation: city,
    targetLocationRadiusMiles: radiusMiles,
    requiredCountryCode: (isCountryOnly && city?.country) || null,
  };
}

export function getCountryOnlyLabel(country: string | null | undefined): string {
  if (country === 'US') return 'United States only';
  return country === 'CA' ? 'Canada only' : 'Same country only';
}

function findApprovedCity(displayName: string | undefined): JobCity | null {
  const own = approvedJobCities.find((city) => city.displayName === displayName);
  return own ?? (approvedJobCities.length === 1 ? approvedJobCities[0] : null);
}

const getRadius = (post: StoredPlace) => post.targetLocationRadiusMiles || DEFAULT_JOB_TARGET_RADIUS_MILES;
