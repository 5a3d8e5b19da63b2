import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { type DateText, normalizeDate } from '@/ui/controls/dateText';

import { addMonth, toMidnight } from './callDates';

type PublicationType = 'date' | 'days';

/** When accepted work is published: on a day, or some days after it was accepted. */
export interface PublicationTiming {
  readonly type: PublicationType;
  readonly date: DateText | null;
  readonly days: number | null;
  /** The member changed something of it. */
  readonly isChanged: boolean;
}

/** Where nothing was said, a call is open for a month, and its work is published a month later. */
const getDefaultCloseDateFromOpenDate = addMonth;
const getDefaultPubDate = addMonth;

export const PUBLICATION_DAYS = [3, 5, 7, 14, 30, 60, 90];

type CallDates = Pick<
  SubmissionCategory,
  'openDate' | 'closeDate' | 'expectedPublicationDate' | 'expectedDaysUntilPublished'
>;

export function getPublicationTiming(call: CallDates): PublicationTiming {
  const [published, closes, opens] = [call.expectedPublicationDate, call.closeDate, call.openDate].map(
    normalizeDate,
  ) as [DateText | null, DateText | null, DateText | null];
  return {
    type: call.expectedDaysUntilPublished ? 'days' : 'date',
    date: published ?? getDefaultPubDate(closes ?? getDefaultCloseDateFromOpenDate(opens)),
    days: call.expectedDaysUntilPublished,
    isChanged: false,
  };
}

/** `closeDate` is the one that the call had when the form opened. */
export function changePublicationType(
  timing: PublicationTiming,
  type: PublicationType,
  closeDate: number | null,
): PublicationTiming {
  return type === 'days'
    ? { ...timing, type, days: PUBLICATION_DAYS[0]!, isChanged: true }
    : { ...timing, type, date: getDefaultPubDate(normalizeDate(closeDate)), isChanged: true };
}

/** Those who submitted already count on the old day: they read why it is another one. */
export function isDayChangeExplained(
  { type, date, days, isChanged }: PublicationTiming,
  { publishedDate }: Pick<SubmissionCategory, 'publishedDate'>,
): boolean {
  return type === 'date' && isChanged && Boolean(publishedDate) && Boolean(date || days);
}

/** Print has issues with a date; everything else goes out once it is ready. */
export function followMedium(
  timing: PublicationTiming,
  medium: SubmissionCategory['medium'],
  closeDate: number | null,
): PublicationTiming {
  const type = medium === 'print' ? 'date' : 'days';
  return type === timing.type ? timing : changePublicationType(timing, type, closeDate);
}

export function followCloseDate(
  timing: PublicationTiming,
  chosen: DateText | null,
  closeDate: number | null,
): PublicationTiming {
  if (chosen === normalizeDate(closeDate)) return timing;
  const isDated = timing.type === 'date';
  if (!chosen) return isDated ? changePublicationType(timing, 'days', closeDate) : timing;
  if (!isDated) return { ...timing, date: getDefaultPubDate(chosen) };
  const isTooLate = timing.date !== null && chosen > timing.date;
  return isTooLate ? { ...timing, date: getDefaultPubDate(chosen), isChanged: true } : timing;
}

/** The two fields of the call. A date that it had already, and that nobody touched, stays exactly as it was. */
export function getPublicationFields(timing: PublicationTiming, loadedDate: number | null) {
  const { type, date, days, isChanged } = timing;
  return type === 'days'
    ? { expectedPublicationDate: null, expectedDaysUntilPublished: days }
    : {
        expectedPublicationDate:
          isChanged || loadedDate === null ? (toMidnight(date) as number | null) : loadedDate,
        expectedDaysUntilPublished: null,
      };
}
