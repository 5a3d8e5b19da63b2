import type { LoggedInSession } from '@/core/session/session';
import { RejectedLevel } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isApprovedJobCity } from '@/domain/jobs/jobPostRules';

import type { PostJobStep } from './postJobSteps';

interface Visit {
  readonly step: PostJobStep;
  readonly jobPostSlug: string | null;
  /** It can't be had, or is somebody else's. */
  readonly isPostMissing: boolean;
  /** It was there, and is no more. */
  readonly isPostDeleted: boolean;
  /** Null until they are known. */
  readonly drafts: readonly JobPost[] | null;
  readonly skippedDrafts: boolean;
  readonly isCityRestricted: boolean;
  readonly skippedCityRestriction: boolean;
  /** Whom the job is for; null until the member has chosen. */
  readonly account: LoggedInSession | null;
}

/** What keeps a member from a step. */
export type PostJobGate =
  | 'loading'
  | 'drafts'
  | 'city'
  | 'poster'
  | 'rejected'
  | 'under18'
  | 'deletedPost'
  | 'missingPost';

const STEPS_WITHOUT_POST: readonly PostJobStep[] = [
  'seekingOrOffering',
  'offeringServicesInfo',
  'offeringServicesDone',
  'selectSpecialty',
];

export function getPostJobGate(visit: Visit): PostJobGate | null {
  const { step, jobPostSlug, drafts, account } = visit;
  if (!jobPostSlug && !visit.skippedDrafts) {
    if (!drafts) return 'loading';
    if (drafts.length > 0) return 'drafts';
  }
  if (!jobPostSlug && visit.isCityRestricted && !visit.skippedCityRestriction) return 'city';
  if (step === 'selectProfile' || !account) return 'poster';
  if (account.profile.securityLevel === RejectedLevel) return 'rejected';
  if (account.account.over18 === false) return 'under18';
  if (visit.isPostDeleted) return 'deletedPost';
  if (STEPS_WITHOUT_POST.includes(step)) return null;
  return !jobPostSlug || visit.isPostMissing ? 'missingPost' : null;
}

/** Jobs start in a few cities; who lives or works elsewhere hears of that first. */
export function isCityRestricted({ profile, detail }: LoggedInSession): boolean {
  const profiles = [profile, ...(detail.managedReps ?? []).map(({ managedProfile }) => managedProfile)];
  return profiles.some(({ cityName }) => !isApprovedJobCity(cityName ?? ''));
}
