import {
  changePublicationType,
  chooseTiming,
  followCloseDate,
  followMedium,
  getPublicationFields,
  getPublicationTiming,
  type PublicationTiming,
} from './publicationTiming';

const at = (month: number, day: number, hour = 0) => new Date(2026, month - 1, day, hour).getTime();
const MARCH_10 = at(3, 10, 15);
const call = {
  openDate: at(1, 31),
  closeDate: null,
  expectedPublicationDate: null,
  expectedDaysUntilPublished: null,
};

beforeEach(() => void vi.useFakeTimers({ now: MARCH_10, toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test.each([
  [{ closeDate: MARCH_10 }, { type: 'date', date: '2026-04-10' }],
  [
    { closeDate: MARCH_10, expectedPublicationDate: at(5, 2) },
    { type: 'date', date: '2026-05-02' },
  ],
  [{}, { type: 'date', date: '2026-04-03' }], // a month after 31 January is 3 March
  [{ openDate: at(1, 9) }, { type: 'date', date: '2026-04-10' }], // 9 March has passed, and the call is still open
  [{ expectedDaysUntilPublished: 7 }, { type: 'days', days: 7 }],
])('a call with %o is published %o', (dates, timing) => {
  expect(getPublicationTiming({ ...call, ...dates })).toMatchObject({ ...timing, isChanged: false });
});

test('web work goes out when it is ready, printed work on a day, and both are kept for who comes back', () => {
  const printed = getPublicationTiming({ ...call, closeDate: MARCH_10, expectedPublicationDate: at(6, 1) });
  const online = followMedium(printed, 'web');
  expect(online).toMatchObject({ type: 'days', days: 3, isChanged: true });
  expect(followMedium(online, 'social')).toBe(online);
  expect(followMedium(online, 'print')).toMatchObject({ type: 'date', date: '2026-06-01' });

  const daily = getPublicationTiming({ ...call, expectedDaysUntilPublished: 7 });
  expect(followMedium(followMedium(daily, 'print'), 'web')).toMatchObject({ type: 'days', days: 7 });
});

describe('the close date moves', () => {
  const dated: PublicationTiming = { type: 'date', date: '2026-04-10', days: null, isChanged: false };
  test.each([
    { to: '2026-03-10', gives: dated, why: 'as it was' },
    { to: '2026-04-09', gives: dated, why: 'still before the publication' },
    { to: '2026-04-20', gives: { ...dated, date: '2026-05-20', isChanged: true }, why: 'after it' },
    { to: null, gives: { ...dated, type: 'days', days: 3, isChanged: true }, why: 'there is none' },
  ])('to $to: $why', ({ to, gives }) => {
    expect(followCloseDate(dated, to, MARCH_10)).toMatchObject(gives);
  });

  test('and a call that is open again is not published before', () => {
    const reopened = followCloseDate({ ...dated, date: '2026-03-09' }, null, at(2, 9));
    expect(changePublicationType(reopened, 'date')).toMatchObject({ date: '2026-04-10' });
  });

  test('only where it ends counts, whichever part of it was chosen first', () => {
    const choose = (...days: (string | null)[]) =>
      days.reduce((timing, day) => followCloseDate(timing, day, MARCH_10), dated);
    expect(choose('2027-03-10', '2026-03-10')).toEqual(dated);
    expect(choose(null, '2026-04-01')).toEqual(dated);
    expect(choose('2027-04-10', '2026-04-10', '2026-04-12')).toMatchObject({ date: '2026-05-12' });
    const chosen = chooseTiming(choose('2026-04-20'), { date: '2026-06-01' });
    expect(followCloseDate(chosen, '2026-04-25', MARCH_10)).toEqual(chosen);
  });

  test('what is published after days keeps them', () => {
    const inDays: PublicationTiming = { type: 'days', date: null, days: 7, isChanged: false };
    expect(followCloseDate(inDays, '2026-04-20', MARCH_10)).toMatchObject({ ...inDays, date: '2026-05-20' });
    expect(followCloseDate(inDays, null, MARCH_10)).toMatchObject(inDays);
  });
});

test('the day that a call had is sent to the millisecond, another one as it begins', () => {
  const loadedDate = at(5, 2, 13);
  const loaded = getPublicationTiming({ ...call, closeDate: MARCH_10, expectedPublicationDate: loadedDate });
  const suggested = getPublicationTiming({ ...call, closeDate: MARCH_10 });
  const sent = (timing: PublicationTiming, date: number | null) => {
    const fields = getPublicationFields(timing, date);
    return [fields.expectedPublicationDate, fields.expectedDaysUntilPublished];
  };
  expect(sent(loaded, loadedDate)).toEqual([loadedDate, null]);
  const moved = chooseTiming(loaded, { date: '2026-06-02' });
  expect(sent(moved, loadedDate)).toEqual([at(6, 2), null]);
  expect(sent(chooseTiming(moved, { date: '2026-05-02' }), loadedDate)).toEqual([loadedDate, null]);
  expect(sent(suggested, null)).toEqual([at(4, 10), null]);
  expect(sent(changePublicationType(loaded, 'days'), loadedDate)).toEqual([null, 3]);
});
