import { applyTypedListChanges } from '@/core/requests/applyListChanges';
import { getChanges } from '@/core/requests/getChanges';
import { readTypedNumber } from '@/core/texts/strings';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import type { SentCall } from '../../publisherCallApi';
import { readDay } from '../callDates';
import { getImageRequirements } from '../imageSizePresets';
import { getPublicationFields, isDayChangeExplained } from '../publicationTiming';
import { type BoundCallValues, getDefaultValues, getHeldValues, type HeldCallValues } from './callFormValues';

export type CallUpdate = SentCall & { readonly id: number };

export interface CallUpdateParams {
  readonly call: SubmissionCategory;
  readonly bound: BoundCallValues;
  readonly held: HeldCallValues;
  readonly orgId: number;
  /** A draft becomes public with this. */
  readonly isPosting: boolean;
}

/** The whole call, as the form shows it. */
export function buildCallUpdate({ call, bound, held, orgId, isPosting }: CallUpdateParams): CallUpdate {
  const genres = Array.isArray(bound.genres) ? bound.genres.join(', ') : null;
  return {
    ...bound,
    title: held.title.trim() || call.title,
    medium: held.medium,
    openDate: readDay(bound.openDate, call.openDate) as number,
    closeDate: readDay(bound.closeDate, call.closeDate),
    ...getPublicationFields(held.timing, call.expectedPublicationDate),
    ...(!isDayChangeExplained(held.timing, call) && { expectedPublicationDateChangeReason: undefined }),
    genres: genres || null,
    minImages: readWholeNumber(bound.minImages) ?? 0,
    maxImages: readWholeNumber(bound.maxImages) ?? 0,
    autoRejectDays: readWholeNumber(bound.autoRejectDays) || null,
    boost: readNumber(bound.boost),
    visibility: held.visibility,
    exclusivityRequired: held.exclusivityRequired,
    exclusivityReleaseDays: held.exclusivityReleaseDays,
    imageRequirements: getImageRequirements(held.imageSizes),
    listingOnly: held.listingOnly,
    heroUuid: held.heroUuid,
    publishedDate: isPosting && !call.publishedDate ? Date.now() : call.publishedDate,
    ownerId: orgId,
  };
}

/** Each of these is one choice: half of it would mean something else beside what a colleague has changed. */
const CHOICES = [
  ['expectedPublicationDate', 'expectedDaysUntilPublished'],
  ['exclusivityRequired', 'exclusivityReleaseDays'],
  ['minImages', 'maxImages'],
] as const satisfies readonly (readonly (keyof CallUpdate)[])[];

interface EditedCall extends Pick<CallUpdateParams, 'orgId'> {
  /** As the form was filled with it. */
  readonly call: SubmissionCategory;
  readonly update: CallUpdate;
}

/** The stored call, with what the member changed since the form was filled. */
export function updateStoredCall(
  stored: SubmissionCategory,
  { call, update, orgId }: EditedCall,
): CallUpdate {
  const getUntouched = (filled: SubmissionCategory) => {
    const [bound, held] = [getDefaultValues(filled), getHeldValues(filled)];
    return buildCallUpdate({ call: filled, bound, held, orgId, isPosting: false });
  };
  const changes = getChanges(getUntouched(call), update, CHOICES);
  const { adminTags } = changes;
  return {
    ...getUntouched(stored),
    ...changes,
    ...(adminTags !== undefined && {
      adminTags: applyTypedListChanges(stored.adminTags ?? [], call.adminTags, adminTags),
    }),
  };
}

/** The whole number that a text begins with. */
export function readWholeNumber(value: unknown): number | null {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? null : number;
}

function readNumber(value: unknown): number | null {
  const number = readTypedNumber(String(value));
  return Number.isNaN(number) ? null : number;
}
