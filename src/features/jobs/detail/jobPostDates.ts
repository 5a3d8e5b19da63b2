import { type TextKey, t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import {
  JOB_APPLICATIONS_CLOSE_DAYS_NORMAL,
  JOB_APPLICATIONS_CLOSE_DAYS_URGENT,
  JOB_POST_CLOSE_DAYS,
} from '@/domain/jobs/jobPostRules';

const DAY = 86_400_000;

export interface JobPostDate {
  readonly label: TextKey;
  /** Null as long as it is not settled. */
  readonly date: number | null;
  readonly fallback: string;
}

type Dates = Pick<JobPost, 'status' | 'timeline' | 'openDate' | 'dateApplicationsClose' | 'closeDate'>;

/** The three days of a job post, in their order. */
export function getJobPostDates(
  { status, timeline, openDate, dateApplicationsClose, closeDate }: Dates,
  scheduledOpenDate: number | null,
): readonly [JobPostDate, JobPostDate, JobPostDate] {
  const days =
    timeline === 'urgent' ? JOB_APPLICATIONS_CLOSE_DAYS_URGENT : JOB_APPLICATIONS_CLOSE_DAYS_NORMAL;
  const allDays = days + JOB_POST_CLOSE_DAYS;
  const [open, close, decision] =
    status === 'draft' && scheduledOpenDate
      ? [scheduledOpenDate, scheduledOpenDate + days * DAY, scheduledOpenDate + allDays * DAY]
      : [openDate, dateApplicationsClose, closeDate];
  return [
    place('jobApplicationsOpen', open, t('now')),
    place('jobApplicationsClose', close, t('inDays', { days })),
    place('jobFinalDecision', decision, t('inDays', { days: allDays })),
  ];
}

function place(label: TextKey, date: number | null, fallback: string): JobPostDate {
  return { label, date: date || null, fallback };
}
