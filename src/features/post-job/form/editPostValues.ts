import isDeepEqual from 'fast-deep-equal';

import { getChanges } from '@/core/requests/getChanges';
import { getPaymentCents } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import {
  getJobPostPreferences,
  isScoutingJobType,
  type JobPostPreferences,
} from '@/domain/jobs/jobPostRules';
import { parseTypedAmount } from '@/domain/money/money';
import { getJobPostUpdateValues, type JobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

import { getPlaceChanges, getStoredPlace, type JobPlace } from '../location/locationAnswers';
import { type Budget, getBudget, isAmountEntered } from '../payment/paymentAnswers';
import { getNewAnswers } from '../steps/getNewAnswers';
import type { EditPostAnswer } from '../steps/stepProps';

type SharedField =
  | 'specialtyName'
  | 'jobType'
  | 'preferExperienceLevel'
  | 'isPaid'
  | 'feeDescription'
  | 'timeline'
  | 'sensitiveContentInvolved'
  | 'description';

/** A post as its form holds it. A text that was emptied is null. */
export interface EditPostValues extends Pick<JobPost, SharedField>, Omit<Budget, 'amount'>, JobPlace {
  readonly howMany: 'one' | 'many';
  readonly amount: string | null;
  readonly looks: JobPostPreferences;
  readonly genres: readonly string[];
}

export function getEditPostValues(post: JobPost, posterCity: unknown): EditPostValues {
  const place = getStoredPlace(post, posterCity);
  return {
    ...post,
    ...getBudget(post),
    ...place,
    isCountryOnly: post.requiredCountryCode === (place.city?.country ?? null),
    howMany: post.maxAcceptedContracts === 1 ? 'one' : 'many',
    looks: getJobPostPreferences(post),
    genres: post.contentCategorySlugs,
  };
}

export function getEditPostUpdates(post: JobPost, values: EditPostValues): JobPostUpdateValues {
  const { howMany, looks } = values;
  return getJobPostUpdateValues(post, {
    specialtyName: values.specialtyName,
    jobType: values.jobType,
    preferExperienceLevel: values.preferExperienceLevel,
    maxAcceptedContracts: howMany === 'one' ? 1 : getManyContracts(post),
    ...getPlaceChanges(values),
    ...getPaymentChanges(post, values),
    feeDescription: values.feeDescription,
    timeline: values.timeline,
    ...looks,
    sensitiveContentInvolved: values.sensitiveContentInvolved,
    description: values.description,
  });
}

export type EditPostChanges = Pick<EditPostAnswer, 'updates' | 'genres'>;

/**
 * What is new in the form since it was filled with this post. What was tried before counts, too: the post may have it, though
 * the answer was lost, and the member may have taken it back.
 */
export function getEditPostChanges(
  post: JobPost,
  updates: JobPostUpdateValues,
  { genres }: Pick<EditPostValues, 'genres'>,
  tried: EditPostChanges = { updates: {} },
): EditPostChanges {
  const { contentCategorySlugs = tried.genres && genres } = getChanges(post, {
    contentCategorySlugs: genres,
  });
  const names = Object.keys({ ...tried.updates, ...getNewAnswers(post, updates) });
  const isNew = ([name]: readonly [string, unknown]) => names.includes(name);
  return { updates: Object.fromEntries(Object.entries(updates).filter(isNew)), genres: contentCategorySlugs };
}

/** Some posts look for a certain number of people. */
function getManyContracts({ maxAcceptedContracts }: JobPost): number | null {
  return maxAcceptedContracts === 1 ? null : maxAcceptedContracts;
}

/** A payment that nobody touched stays as it is stored: its fields say the same for no sum and a sum of zero. */
function getPaymentChanges(post: JobPost, values: EditPostValues): Partial<JobPostUpdateValues> {
  const { isPaid, rateType, currencyCode, amount } = values;
  const isUntouched = isDeepEqual(
    { isPaid, rateType, currencyCode, amount: amount ?? '' },
    { isPaid: post.isPaid, ...getBudget(post) },
  );
  return isUntouched ? {} : { isPaid, rateType, currencyCode, ...getAmountParts(values) };
}

function getAmountParts({ rateType, amount }: Pick<EditPostValues, 'rateType' | 'amount'>) {
  if (rateType === 'negotiable') return { currencyMajorPart: null, currencyMinorPart: null };
  return parseTypedAmount(amount && isAmountEntered(amount) ? amount : '');
}

/** Who applied already did so for another payment. */
export function hasPaymentChanged(post: JobPaymentInfo, updates: JobPaymentInfo): boolean {
  return (
    post.isPaid !== updates.isPaid ||
    post.rateType !== updates.rateType ||
    getBudget(post).currencyCode !== getBudget(updates).currencyCode ||
    (post.currencyMajorPart ?? 0) !== (updates.currencyMajorPart ?? 0) ||
    (post.currencyMinorPart ?? 0) !== (updates.currencyMinorPart ?? 0)
  );
}

/** What a post can't be without. */
export function findMissingValue(
  post: Omit<JobPostUpdateValues, 'changeLogNote'>,
): 'location' | 'description' | 'amount' | null {
  if (!post.targetLocation) return 'location';
  if (!post.description?.trim()) return 'description';
  const needsAmount = post.isPaid && post.rateType !== 'negotiable' && !isScoutingJobType(post.jobType);
  return needsAmount && getPaymentCents(post) === 0 ? 'amount' : null;
}
