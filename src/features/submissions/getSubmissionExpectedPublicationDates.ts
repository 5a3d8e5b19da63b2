import { addDays } from '@/core/texts/dates';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Submission } from '@/domain/submissions/submission';

/** A publication may come so much later than it was meant to. */
const DAYS_LATE = 30;

interface ExpectedPublicationDates {
  readonly currentExpectedPublicationDateStart: number | null;
  readonly currentExpectedPublicationDateEnd: number | null;
  /** What the submitter was told at first, where the call has moved since. */
  readonly originalExpectedPublicationDate: number | null;
  readonly publicationAllowedDaysLate: number;
}

interface DatedSubmission extends Pick<Submission, 'status' | 'expectedPublicationDate'> {
  readonly category: Pick<SubmissionCategory, 'expectedPublicationDate'>;
}

/** When the works of a submission will be published, as far as that is known. */
export function getSubmissionExpectedPublicationDates(submission: DatedSubmission): ExpectedPublicationDates {
  const { status, expectedPublicationDate: ownDate, category } = submission;
  const start = ownDate || status === 'accepted' ? category.expectedPublicationDate || ownDate : null;
  return {
    currentExpectedPublicationDateStart: start || null,
    currentExpectedPublicationDateEnd: start ? addDays(start, DAYS_LATE).getTime() : null,
    originalExpectedPublicationDate: ownDate && ownDate !== start ? ownDate : null,
    publicationAllowedDaysLate: DAYS_LATE,
  };
}
