import { addDays } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';

import type { JobPost } from './jobPost';

const DAY = 86_400_000;
const DAYS: Readonly<Record<string, number>> = { within_14_days: 14, within_30_days: 30 };

interface Timeline extends Pick<JobPost, 'timeline'> {
  readonly isScouting: boolean;
  /** Null before the post opens; the days count from then on. */
  readonly dateOpened: number | null;
  readonly short: boolean;
}

/** How soon a job is to be done. The time left shrinks as the post grows old. */
export function getTimelineLabel({ timeline, isScouting, dateOpened, short }: Timeline): string {
  if (timeline === 'urgent') return t('jobUrgent');
  if (isScouting && !timeline) return t('jobOngoing'); // agencies are not asked when they need somebody
  if (timeline === 'not_sure') return t(isScouting ? 'jobOngoing' : 'jobFlexible');

  const days = DAYS[timeline ?? ''] ?? 0;
  if (dateOpened === null) return days ? getTimelineWithin({ days, short }) : t('jobAsap');

  const daysLeft = Math.ceil((addDays(dateOpened, days).getTime() - Date.now()) / DAY);
  if (daysLeft <= 0) return t('jobAsap');
  return getTimelineWithin({ days: [7, 14].find((limit) => daysLeft <= limit) ?? 30, short });
}

function getTimelineWithin({ days, short }: { readonly days: number; readonly short: boolean }) {
  return t(short ? 'withinDaysShort' : 'withinDays', { days });
}
