import { getValue, setValue } from '@/core/storage/storage';

import {
  clearTrackingSession,
  getTrackingPageViewBeforeEvent,
  getTrackingSession,
  recordPageView,
} from './trackingSession';

const page = (eventType: string) => ({ eventType, path: `/${eventType}`, query: null, contentGroup: 'test' });
const getPageViews = async () =>
  ((await getValue('pelgraTracking')) as { pageViews: { eventType: string }[] }).pageViews.map(
    (view) => view.eventType,
  );

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ toFake: ['Date'], now: 1_000_000_000_000 });
});
afterEach(() => vi.useRealTimers());

test('page views of the same moment are all kept, the last 100 of them', async () => {
  await Promise.all(Array.from({ length: 101 }, (_, index) => recordPageView(page(`view${index}`))));
  const pageViews = await getPageViews();
  expect(pageViews).toHaveLength(100);
  expect([pageViews[0], pageViews.at(-1)]).toEqual(['view1', 'view100']);
});

test('a visit ends 30 minutes after it began, however lately it was used', async () => {
  await recordPageView(page('first'));
  const visit = await getTrackingSession();
  vi.setSystemTime(Date.now() + 30 * 60 * 1000);
  await recordPageView(page('second'));
  expect(await getTrackingSession()).toEqual(visit);

  vi.setSystemTime(Date.now() + 1);
  await recordPageView(page('third'));
  expect(await getTrackingSession()).toMatchObject({ landingPath: '/third' });
  expect(await getPageViews()).toEqual(['third']);
});

test('a logout also removes the page view that is just being stored', async () => {
  void recordPageView(page('last'));
  await clearTrackingSession();
  expect(await getTrackingSession()).toBeNull();
});

test('a record that is none of ours counts as no visit', async () => {
  await setValue('pelgraTracking', { session: 'old', pageViews: 3 });
  await recordPageView(page('first'));
  expect(await getPageViews()).toEqual(['first']);
});

test.each([
  { views: ['start', 'signup', 'start', 'login'], gives: 'signup' },
  { views: ['start'], gives: undefined },
  { views: ['login'], gives: undefined },
])('before the latest start page of $views came $gives', async ({ views, gives }) => {
  for (const view of views) await recordPageView(page(view));
  expect((await getTrackingPageViewBeforeEvent('start'))?.eventType).toBe(gives);
});
