import type { JobPost } from '@/domain/jobs/jobPost';

import { getJobPostDates } from './jobPostDates';

const DAY = 86_400_000;
const MARCH = Date.UTC(2026, 2, 1);
const draft = {
  status: 'draft',
  timeline: 'urgent',
  openDate: null,
  dateApplicationsClose: null,
  closeDate: null,
} as const;
const open = { ...draft, status: 'open', openDate: 1, dateApplicationsClose: 2, closeDate: 3 } as const;

test.each<{
  post: Partial<JobPost>;
  scheduled: number | null;
  shows: (number | string)[];
}>([
  { post: draft, scheduled: null, shows: ['Now', 'In 7 days', 'In 67 days'] },
  {
    post: { ...draft, timeline: 'not_sure' },
    scheduled: null,
    shows: ['Now', 'In 30 days', 'In 90 days'],
  },
  { post: draft, scheduled: MARCH, shows: [MARCH, MARCH + 7 * DAY, MARCH + 67 * DAY] },
  { post: open, scheduled: MARCH, shows: [1, 2, 3] },
])('$post, scheduled for $scheduled, shows $shows', ({ post, scheduled, shows }) => {
  const dates = getJobPostDates(post as JobPost, scheduled);
  expect(dates.map(({ date, fallback }) => date ?? fallback)).toEqual(shows);
});
