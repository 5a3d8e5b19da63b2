import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { normalizeDate } from '@/ui/controls/dateText';

import { DEFAULT_RESPONSES } from '../callDefaults';
import { type ChosenImageSizes, getChosenImageSizes } from '../imageSizePresets';
import { getPublicationTiming, type PublicationTiming } from '../publicationTiming';

/** The values that inputs write by their names: the whole call, with days and typed numbers as texts. */
export type BoundCallValues = Readonly<Record<string, unknown>> & Pick<SubmissionCategory, 'id'>;

/** What the form keeps beside them, because one choice moves another. */
export interface HeldCallValues {
  readonly title: string;
  readonly heroUuid: string | null;
  readonly medium: SubmissionCategory['medium'];
  readonly visibility: SubmissionCategory['visibility'];
  readonly timing: PublicationTiming;
  readonly imageSizes: ChosenImageSizes;
  readonly exclusivityRequired: boolean;
  readonly exclusivityReleaseDays: number | null;
  readonly listingOnly: boolean;
  readonly pricingOptions: readonly PricingOption[];
  /** What the call's options take over from it. */
  readonly optionDefaults: Pick<SubmissionCategory, 'minImages' | 'maxImages' | 'autoRejectDays'>;
}

export function getDefaultValues(call: SubmissionCategory): BoundCallValues {
  const { adminTags } = call;
  return {
    ...call,
    themeType: call.themeType || 'open-theme',
    exclusivityRequired: call.exclusivityRequired ?? true,
    copyrightOwnerOnly: call.copyrightOwnerOnly ?? true,
    lockOnAccept: call.lockOnAccept ?? false,
    openDate: normalizeDate(call.openDate),
    closeDate: normalizeDate(call.closeDate),
    expectedPublicationDate: normalizeDate(call.expectedPublicationDate),
    receivedText: call.receivedText || DEFAULT_RESPONSES.receivedText,
    acceptText: call.acceptText || DEFAULT_RESPONSES.acceptText,
    rejectText: call.rejectText || DEFAULT_RESPONSES.rejectText,
    cancelText: call.cancelText || DEFAULT_RESPONSES.cancelText,
    ...(Array.isArray(adminTags) && { adminTags: adminTags.join(', ') }),
  };
}

export function getHeldValues(call: SubmissionCategory): HeldCallValues {
  const { minImages, maxImages, autoRejectDays } = call;
  return {
    title: call.title,
    heroUuid: call.heroUuid,
    medium: call.medium,
    visibility: call.visibility,
    timing: getPublicationTiming(call),
    imageSizes: getChosenImageSizes(call.imageRequirements),
    exclusivityRequired: call.exclusivityRequired ?? true,
    exclusivityReleaseDays: call.exclusivityReleaseDays,
    listingOnly: call.listingOnly,
    pricingOptions: call.pricingOptions ?? [],
    optionDefaults: { minImages, maxImages, autoRejectDays },
  };
}
