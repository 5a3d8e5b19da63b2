import { random } from '../random';
import { record, records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getOwnWebsite } from './websiteRights';

const DAY = 86_400_000;

/** What visitors come from, open and hold in their hands, with how large a part of them does. */
const SHARES: Readonly<Record<string, readonly (readonly [value: string | null, share: number])[]>> = {
  referrer: [
    [null, 0.38],
    ['https://www.instagram.com/', 0.27],
    ['https://www.google.com/', 0.16],
    ['https://www.pelgra.com/discover', 0.09],
    ['https://www.pinterest.com/pin/284712/', 0.05],
    ['https://links.pelgra.com/', 0.03],
  ],
  page: [
    ['/', 0.56],
    ['/about', 0.17],
    ['/links', 0.12],
    ['/contact', 0.09],
    ['/work/3', 0.04],
  ],
  country: [
    ['Germany', 0.31],
    ['France', 0.19],
    ['Italy', 0.14],
    ['United States', 0.13],
    ['Spain', 0.08],
    ['Japan', 0.05],
    [null, 0.02],
  ],
  mobileScreen: [
    ['true', 0.71],
    ['false', 0.29],
  ],
};

/** Who came to a website, and when. A range ends before its end date. */
export const visitRoutes: Routes = {
  'GET /v2/websites/:website/visit-count': (call) =>
    record('websiteVisitMetric', { value: null, count: countVisits(call) }),
  'GET /v2/websites/:website/visit-time-series': (call) => records('websiteVisitMetric', getSeries(call)),
  'GET /v2/websites/:website/visit-top-metric': (call) => {
    const total = countVisits(call);
    const rows = (SHARES[call.text('metricType') ?? ''] ?? []).map(([value, share]) => ({
      value,
      count: Math.round(total * share),
    }));
    return records(
      'websiteVisitMetric',
      rows.filter(({ count }) => count > 0),
    );
  },
};

const countVisits = (call: Call) => getDays(call).reduce((sum, day) => sum + day.count, 0);

function getSeries(call: Call) {
  const days = getDays(call);
  if (call.text('interval') === 'hour') return days.flatMap(splitIntoHours);
  if (call.text('interval') !== 'month') return days.map(({ date, count }) => ({ value: date, count }));
  const months = new Map<string, number>();
  for (const { date, count } of days) {
    const month = `${date.slice(0, 7)}-01`;
    months.set(month, (months.get(month) ?? 0) + count);
  }
  return [...months].map(([value, count]) => ({ value, count }));
}

/** More come every month, most of them on Sundays. */
function getDays(call: Call): { date: string; count: number }[] {
  const { id, dateOpened } = getOwnWebsite(call);
  const first = Math.max(readDate(call, 'startDate'), dateOpened);
  const end = Math.min(readDate(call, 'endDate'), Date.now());
  const days = [];
  for (let time = first; time < end; time += DAY) {
    const date = new Date(time).toISOString().slice(0, 10);
    const r = random('visits', id, date);
    const growth = Math.max(0.2, 1 - (Date.now() - time) / DAY / 900);
    const isSunday = new Date(time).getUTCDay() === 0;
    const part = Math.min(1, (end - time) / DAY); // the last day may have just begun
    const unique = r.between(9, 34) * growth * part * (isSunday ? 1.7 : 1);
    days.push({ date, count: Math.round(call.flag('uniqueVisitors') ? unique : unique * 2.6) });
  }
  return days;
}

function readDate(call: Call, name: string): number {
  const time = Date.parse(call.text(name) ?? '');
  return Number.isFinite(time) ? time : Date.now();
}

function splitIntoHours({ date, count }: { readonly date: string; readonly count: number }) {
  const r = random('hours', date);
  const weights = Array.from({ length: 24 }, (_, hour) => r.between(0.3, 1) * (hour < 7 ? 0.2 : 1));
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  // Together they are all of the day's visits, however few.
  const countUntil = (hour: number) =>
    Math.round((count * weights.slice(0, hour).reduce((sum, weight) => sum + weight, 0)) / total);
  return weights.map((_, hour) => ({
    value: `${date} ${String(hour).padStart(2, '0')}:00`,
    count: countUntil(hour + 1) - countUntil(hour),
  }));
}
