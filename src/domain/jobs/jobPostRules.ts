import { isLoggedIn, type Session } from '@/core/session/session';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { hasLeftPelgra, isProfileOwner } from '@/domain/profile/profileRules';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';

import type { JobPost } from './jobPost';

/** Days from opening to the close of applications. */
export const JOB_APPLICATIONS_CLOSE_DAYS_URGENT = 7;
export const JOB_APPLICATIONS_CLOSE_DAYS_NORMAL = 30;
/** Days from there to the final decision. */
export const JOB_POST_CLOSE_DAYS = 60;

/** Where jobs may be posted. */
export const approvedJobCities = [
  {
    country: 'US',
    displayName: 'Los Angeles, CA',
    lat: 34.0522342,
    lon: -118.2436849,
    locationId: 7042,
    locationNameId: 7677,
  },
] as const;

export function isApprovedJobCity(displayName: string): boolean {
  return approvedJobCities.some((city) => city.displayName === displayName);
}

/** Whether the viewer acts for whom the job is. Our own team counts, unless it must not. */
export function isJobClient(
  { posterProfile }: Pick<JobPost, 'posterProfile'>,
  session: Session,
  { excludeAdmins }: { readonly excludeAdmins: boolean } = { excludeAdmins: false },
): boolean {
  return isProfileOwner(posterProfile, session) || (!excludeAdmins && isStaffAdmin(session));
}

export function canViewJobPost(
  { moderationStatus }: Pick<JobPost, 'moderationStatus'>,
  session: Session,
): boolean {
  return isLoggedIn(session) || (moderationStatus !== 'restricted' && moderationStatus !== 'rejected');
}

/** Whether a draft says enough to be posted, and its poster may. */
export function isJobPostDraftComplete({
  jobType,
  description,
  posterProfile: { profileType, securityLevel },
}: Pick<JobPost, 'jobType' | 'description' | 'posterProfile'>): boolean {
  const mayPost = profileType === 'organization' || securityLevel >= SubmittedLevel;
  return Boolean(jobType && description) && mayPost;
}

/** Its client ended it, with somebody or without. */
export function isJobPostClosed({ status }: Pick<JobPost, 'status'>): boolean {
  return status === 'filled' || status === 'canceled';
}

/** Nobody decides about it any more: it is closed, or its client has left. */
export function isJobPostEnded(post: Pick<JobPost, 'status' | 'posterProfile'>): boolean {
  return isJobPostClosed(post) || hasLeftPelgra(post.posterProfile);
}

/** Nobody can apply any more. Stored lists of open posts may hold one that was closed since it came. */
export function isJobPostOver(post: Pick<JobPost, 'status'>): boolean {
  return post.status === 'applicationsClosed' || isJobPostClosed(post);
}

/** The post opens later; one that its client closed before doesn't. */
export function isJobPostScheduled(post: Pick<JobPost, 'openDate' | 'status'>): boolean {
  return post.openDate !== null && post.openDate > Date.now() && !isJobPostOver(post);
}

/** The post is open, but members like the viewer hear of it later. */
export function isJobPostLimitedReachForViewer({
  status,
  dateCirculatedToViewer,
}: Pick<JobPost, 'status' | 'dateCirculatedToViewer'>): boolean {
  return status === 'open' && dateCirculatedToViewer !== null && dateCirculatedToViewer > Date.now();
}

export function isModelJobPost({ specialtyName }: Pick<JobPost, 'specialtyName'>): boolean {
  return specialtyName === 'Model';
}

/** Agencies look for new talent: an introduction takes the place of a proposal. */
export function isScoutingJobType(jobType: string | null | undefined): boolean {
  return jobType === 'scouting';
}

export function canPostScoutingJobType({ specialtyName }: { readonly specialtyName: string }): boolean {
  return isTalentAgencySpecialty(specialtyName);
}

export const jobPostPreferences = [
  'preferGender',
  'preferHeightMinInches',
  'preferHeightMaxInches',
  'preferSkinTone',
  'preferHairColor',
  'preferEyeColor',
  'preferAgeMin',
  'preferAgeMax',
  'preferOtherQualifications',
] as const satisfies readonly (keyof JobPost)[];

/** Which looks a post asks for. */
export type JobPostPreferences = Pick<JobPost, (typeof jobPostPreferences)[number]>;

export function getJobPostPreferences(post: JobPostPreferences): JobPostPreferences {
  return Object.fromEntries(
    jobPostPreferences.map((name) => [name, post[name]]),
  ) as unknown as JobPostPreferences;
}

/** Whoever has no wish says so as "unspecified", too. */
export const isLookWish = (value: string | number | null) => Boolean(value) && value !== 'unspecified';

export function jobPostHasPhysicalReferences(post: JobPostPreferences): boolean {
  return jobPostPreferences.some((name) => isLookWish(post[name]));
}

export function formatJobAgeRange(min: number | null, max: number | null): string | null {
  if (min && max) return `${min} - ${max}`;
  if (min) return `${min}+`;
  return max ? `${max} or younger` : null;
}
