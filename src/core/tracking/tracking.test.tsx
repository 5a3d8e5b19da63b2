import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';
import * as client from '@/platform/analytics';

import { createSession } from '../../../test/members';
import { clearAmplitude, initAmplitude } from './analytics';
import { getUrlWithReferralCode, trackEvent, trackPageView } from './tracking';

vi.mock('@/core/settings/config', async (importOriginal) => {
  const original = await importOriginal<typeof import('@/core/settings/config')>();
  return { ...original, config: { ...original.config, amplitudeApiKey: 'key', appUrl: 'https://app.test' } };
});
vi.mock('@/platform/analytics', () => ({
  start: vi.fn(async () => {}),
  identify: vi.fn(),
  track: vi.fn(),
  reset: vi.fn(),
}));

/** What the client was told, in order. */
const getCalls = () =>
  Object.entries(client)
    .flatMap(([name, spy]) =>
      vi.mocked(spy as () => void).mock.calls.map((args: unknown[], index) => ({
        order: vi.mocked(spy as () => void).mock.invocationCallOrder[index]!,
        call: [name, name === 'start' ? (args[1] as { userId?: string }).userId : args[0]],
      })),
    )
    .sort((a, b) => a.order - b.order)
    .map(({ call }) => call);

beforeAll(async () => {
  void trackEvent(createSession(), { type: 'early' });
  await Promise.resolve();
  expect(client.start).not.toHaveBeenCalled();
  markFirstScreenShown();
  await whenFirstScreenShown();
});
beforeEach(async () => {
  await clearAmplitude();
  vi.clearAllMocks();
});

test('without a key nothing is started', async () => {
  expect(await initAmplitude(createSession(), '')).toBe(false);
  expect(client.start).not.toHaveBeenCalled();
});

test('a member is started once, and again when something about them changes', async () => {
  await trackEvent(createSession(), { type: 'one' });
  await trackEvent(createSession(), { type: 'two' });
  await trackEvent(createSession({ slug: 'ana-prado' }), { type: 'three' });
  expect(client.start).toHaveBeenCalledTimes(2);
  expect(client.identify).toHaveBeenLastCalledWith(
    expect.objectContaining({ slug: 'ana-prado', orgType: '' }),
  );
});

test('events around a logout count for whoever caused them', async () => {
  await Promise.all([
    trackEvent(createSession(), { type: 'last' }),
    clearAmplitude(),
    trackEvent({}, { type: 'viewedHome' }),
  ]);
  expect(getCalls().filter(([name]) => name !== 'identify')).toEqual([
    ['start', '7'],
    ['track', 'last'],
    ['reset', undefined],
    ['start', undefined],
    ['track', 'viewedHome'],
  ]);
});

test('after a failed start the next event tries again', async () => {
  vi.spyOn(console, 'log').mockImplementationOnce(() => {});
  vi.mocked(client.start).mockRejectedValueOnce(new Error('no network'));
  await trackEvent(createSession(), { type: 'lost' });
  await trackEvent(createSession(), { type: 'kept' });
  expect(vi.mocked(client.track).mock.calls.map(([name]) => name)).toEqual(['kept']);
});

test('a page view carries its path without the query, and no empty properties', async () => {
  await trackPageView(createSession(), {
    title: 'Settings',
    path: '/settings?slug=vela',
    contentGroup: 'account',
    eventType: 'viewedSettings',
    data: { path: 'replaced', missing: null, count: 0 },
  });
  expect(client.track).toHaveBeenCalledWith('viewedSettings', {
    path: '/settings',
    contentGroup: 'account',
    count: 0,
  });
});

test.each([
  { data: { amountPaid: 2500, catId: 7, optId: 3 }, productId: 'submissionCategory.7.option.3' },
  { data: { amountPaid: 2500, catId: 7 }, productId: 'submissionCategory.7' },
  { data: { amountPaid: 0, catId: 7 }, productId: undefined },
])('a submission with $data has the revenue of $productId', async ({ data, productId }) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await trackEvent(createSession(), { type: 'finishedSubmission', data });
  const revenue = { productId, amountPaid: 25, quantity: 1, revenueType: 'submission' };
  expect(warn.mock.calls.map((args) => args[1])).toEqual(productId ? [revenue] : []);
  warn.mockRestore();
});

test.each([
  { url: '/', gives: 'https://app.test/?r=42' },
  { url: 'https://app.test/ana?r=7&tab=work', gives: 'https://app.test/ana?r=42&tab=work' },
  { url: 'no address', gives: 'no address' },
])('$url with a referral is $gives', ({ url, gives }) => {
  expect(getUrlWithReferralCode({ url, referringProfileId: 42 })).toBe(gives);
});
