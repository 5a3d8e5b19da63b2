import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { type DateText, normalizeDate } from '@/ui/controls/dateText';

import { addMonth, readDay } from './callDates';

type PublicationType = 'date' | 'days';

/** When accepted work is published: on a day, or some days after it was accepted. */
export interface PublicationTiming {
  readonly type: PublicationType;
  readonly date: DateText | null;
  readonly days: number | null;
  /** The member changed something of it. */
  readonly isChanged: boolean;
  /** What stood here before the close date moved it. */
  readonly before?: PublicationTiming;
}

/** What the member chooses stands by itself from then on. */
export const chooseTiming = (
  timing: PublicationTiming,
  choice: Partial<Pick<PublicationTiming, 'type' | 'date' | 'days'>>,
): PublicationTiming => ({ ...timing, ...choice, isChanged: true, before: undefined });

/** Where nothing was said, a call is open for a month, and its work is published a month later. */
const getDefaultCloseDateFromOpenDate = addMonth;
const getDefaultPubDate = addMonth;

/** A call that never closes may be open for years: what is still to be accepted can't be out already. */
function getOpenCallPubDate(date: DateText | null): DateText | null {
  const today = normalizeDate(new Date())!;
  return date && date < today ? getDefaultPubDate(today) : date;
}

export const PUBLICATION_DAYS = [3, 5, 7, 14, 30, 60, 90];

type CallDates = Pick<
  SubmissionCategory,
  'openDate' | 'closeDate' | 'expectedPublicationDate' | 'expectedDaysUntilPublished'
>;

export function getPublicationTiming(call: CallDates): PublicationTiming {
  const [published, closes, opens] = [call.expectedPublicationDate, call.closeDate, call.openDate].map(
    normalizeDate,
  ) as [DateText | null, DateText | null, DateText | null];
  const suggested = closes
    ? getDefaultPubDate(closes)
    : getOpenCallPubDate(getDefaultPubDate(getDefaultCloseDateFromOpenDate(opens)));
  return {
    type: call.expectedDaysUntilPublished ? 'days' : 'date',
    date: published ?? suggested,
    days: call.expectedDaysUntilPublished,
    isChanged: false,
  };
}

/** Who changes their mind finds the day, or the number of days, that stood there before. */
export const changePublicationType = (timing: PublicationTiming, type: PublicationType): PublicationTiming =>
  chooseTiming(timing, type === 'days' ? { type, days: timing.days ?? PUBLICATION_DAYS[0]! } : { type });

/** Those who submitted already count on the old day: they read why it is another one. */
export function isDayChangeExplained(
  { type, date, days, isChanged }: PublicationTiming,
  { publishedDate, expectedPublicationDate }: Pick<SubmissionCategory, 'publishedDate'> & Partial<CallDates>,
): boolean {
  const isOtherDay = isChanged && date !== normalizeDate(expectedPublicationDate);
  return type === 'date' && isOtherDay && Boolean(publishedDate) && Boolean(date || days);
}

/** Print has issues with a date; everything else goes out once it is ready. */
export function followMedium(
  timing: PublicationTiming,
  medium: SubmissionCategory['medium'],
): PublicationTiming {
  const type = medium === 'print' ? 'date' : 'days';
  return type === timing.type ? timing : changePublicationType(timing, type);
}

/** A close date is chosen part by part: the year alone may lead months too far, and must not take the publication along. */
export function followCloseDate(
  timing: PublicationTiming,
  chosen: DateText | null,
  closeDate: number | null,
): PublicationTiming {
  const before = timing.before ?? timing;
  const followed = getTimingAfter(before, chosen, closeDate);
  return followed === before ? before : { ...followed, before };
}

function getTimingAfter(
  timing: PublicationTiming,
  chosen: DateText | null,
  closeDate: number | null,
): PublicationTiming {
  if (chosen === normalizeDate(closeDate)) return timing;
  const isDated = timing.type === 'date';
  if (!chosen) {
    const open = { ...timing, date: getOpenCallPubDate(timing.date) };
    return isDated ? changePublicationType(open, 'days') : open;
  }
  if (!isDated) return { ...timing, date: getDefaultPubDate(chosen) };
  const isTooLate = timing.date !== null && chosen > timing.date;
  return isTooLate ? { ...timing, date: getDefaultPubDate(chosen), isChanged: true } : timing;
}

/** The two fields of the call. */
export const getPublicationFields = ({ type, date, days }: PublicationTiming, loadedDate: number | null) =>
  type === 'days'
    ? { expectedPublicationDate: null, expectedDaysUntilPublished: days }
    : { expectedPublicationDate: readDay(date, loadedDate), expectedDaysUntilPublished: null };
