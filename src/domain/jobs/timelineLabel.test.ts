import type { JobTimeline } from './jobPost';
import { getTimelineLabel } from './timelineLabel';

const DAY = 86_400_000;

test.each<{
  timeline: JobTimeline | null;
  opened: number | null;
  short?: boolean;
  scouting?: boolean;
  text: string;
}>([
  { timeline: 'urgent', opened: -3, text: 'Urgent' },
  { timeline: 'not_sure', opened: -3, text: 'Flexible' },
  { timeline: 'not_sure', opened: -3, scouting: true, text: 'Ongoing' },
  { timeline: null, opened: null, scouting: true, text: 'Ongoing' },
  { timeline: null, opened: 0, scouting: true, text: 'Ongoing' },
  { timeline: 'within_30_days', opened: null, text: 'Within 30 days' },
  { timeline: 'within_14_days', opened: -13, short: true, text: 'Within 7d' },
  { timeline: 'within_14_days', opened: -15, text: 'ASAP' },
  { timeline: 'within_30_days', opened: -20, short: true, text: 'Within 14d' },
  { timeline: 'within_14_days', opened: 5, text: 'Within 30 days' },
])('$timeline, opened $opened days from now: $text', ({ timeline, opened, short, scouting, text }) => {
  const dateOpened = opened === null ? null : Date.now() + opened * DAY;
  expect(
    getTimelineLabel({ timeline, dateOpened, isScouting: Boolean(scouting), short: Boolean(short) }),
  ).toBe(text);
});
