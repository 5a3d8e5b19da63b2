import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { getDefaultValues } from '@/features/publisher/options/form/optionDraft';

import type { SentCall } from '../../publisherCallApi';
import {
  DEFAULT_AUTO_REJECT_DAYS,
  DEFAULT_COLOR_PROFILE,
  DEFAULT_EXTENSIONS,
  DEFAULT_RESPONSES,
  getDefaultCloseDateAndPubDate,
} from '../callDefaults';

const WEB_DAYS_UNTIL_PUBLISHED = 7;

/** A call that its magazine has only thought of. */
export type NewCall = Omit<SentCall, 'genres'> & {
  readonly genres: readonly string[] | null;
  readonly medium: SubmissionCategory['medium'];
  readonly openDate: number;
};

/** What a new call starts with: what the magazine chose last, as far as it can hold again. */
export function getNewCall(org: Pick<Profile, 'id'>, previous: SubmissionCategory | null): NewCall {
  const [closeDate, pubDate] = getDefaultCloseDateAndPubDate().map((date) => date.getTime()) as [
    number,
    number,
  ];
  const fixed = {
    id: 0,
    openDate: Date.now(),
    closeDate,
    publishedDate: null,
    listingOnly: false,
    visibility: 'public',
  } as const;
  const first: NewCall = {
    ownerId: org.id,
    heroUuid: null,
    medium: 'print',
    expectedPublicationDate: pubDate,
    expectedDaysUntilPublished: null,
    autoRejectDays: DEFAULT_AUTO_REJECT_DAYS,
    exclusivityRequired: true,
    exclusivityReleaseDays: 60,
    themeType: 'open-theme',
    genres: ['fashion'],
    minImages: 1,
    maxImages: 10,
    allowedExtensions: DEFAULT_EXTENSIONS,
    imageColorProfile: DEFAULT_COLOR_PROFILE,
    imageRequirements: [],
    videoRequirements: [],
    pricingOptions: [],
    ...DEFAULT_RESPONSES,
    ...fixed,
  };
  if (!previous) return first;

  const isPrint = previous.medium === 'print';
  return {
    ...first,
    ...previous,
    ...fixed,
    title: '',
    expectedPublicationDate: isPrint ? pubDate : null,
    expectedDaysUntilPublished: isPrint ? null : WEB_DAYS_UNTIL_PUBLISHED,
    autoRejectDays: previous.autoRejectDays || DEFAULT_AUTO_REJECT_DAYS,
    exclusivityRequired: previous.exclusivityRequired ?? true,
    copyrightOwnerOnly: previous.copyrightOwnerOnly ?? true,
  };
}

/** The one way to submit to a magazine's first call. */
export const createStandardPricingOption = (call: SubmissionCategory): PricingOption => ({
  ...getDefaultValues(call, null),
  title: t('standardSubmission'),
  description: t('yourSubmissionWillBeReviewedIn'),
});
