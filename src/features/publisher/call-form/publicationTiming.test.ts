import {
  changePublicationType,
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

test.each([
  [{ closeDate: MARCH_10 }, { type: 'date', date: '2026-04-10' }],
  [
    { closeDate: MARCH_10, expectedPublicationDate: at(5, 2) },
    { type: 'date', date: '2026-05-02' },
  ],
  [{}, { type: 'date', date: '2026-04-03' }], // a month after 31 January is 3 March
  [{ expectedDaysUntilPublished: 7 }, { type: 'days', days: 7 }],
])('a call with %o is published %o', (dates, timing) => {
  expect(getPublicationTiming({ ...call, ...dates })).toMatchObject({ ...timing, isChanged: false });
});

test('web work goes out when it is ready, printed work on a day', () => {
  const printed = getPublicationTiming({ ...call, closeDate: MARCH_10, expectedPublicationDate: at(6, 1) });
  const online = followMedium(printed, 'web', MARCH_10);
  expect(online).toMatchObject({ type: 'days', days: 3, isChanged: true });
  expect(followMedium(online, 'social', MARCH_10)).toBe(online);
  expect(followMedium(online, 'print', MARCH_10)).toMatchObject({ type: 'date', date: '2026-04-10' });
});

describe('the close date moves', () => {
  const dated: PublicationTiming = { type: 'date', date: '2026-04-10', days: null, isChanged: false };
  test.each([
    { to: '2026-03-10', gives: dated, why: 'as it was' },
    { to: '2026-04-09', gives: dated, why: 'still before the publication' },
    { to: '2026-04-20', gives: { ...dated, date: '2026-05-20', isChanged: true }, why: 'after it' },
    { to: null, gives: { ...dated, type: 'days', days: 3, isChanged: true }, why: 'there is none' },
  ])('to $to: $why', ({ to, gives }) => {
    expect(followCloseDate(dated, to, MARCH_10)).toEqual(gives);
  });

  test('what is published after days keeps them', () => {
    const inDays: PublicationTiming = { type: 'days', date: null, days: 7, isChanged: false };
    expect(followCloseDate(inDays, '2026-04-20', MARCH_10)).toEqual({ ...inDays, date: '2026-05-20' });
    expect(followCloseDate(inDays, null, MARCH_10)).toBe(inDays);
  });
});

test('an untouched date is sent to the millisecond, a shown one as the day that it shows', () => {
  const loadedDate = at(5, 2, 13);
  const loaded = getPublicationTiming({ ...call, closeDate: MARCH_10, expectedPublicationDate: loadedDate });
  const suggested = getPublicationTiming({ ...call, closeDate: MARCH_10 });
  const sent = (timing: PublicationTiming, date: number | null) => {
    const fields = getPublicationFields(timing, date);
    return [fields.expectedPublicationDate, fields.expectedDaysUntilPublished];
  };
  expect(sent(loaded, loadedDate)).toEqual([loadedDate, null]);
  expect(sent({ ...loaded, isChanged: true }, loadedDate)).toEqual([at(5, 2), null]);
  expect(sent(suggested, null)).toEqual([at(4, 10), null]);
  expect(sent(changePublicationType(loaded, 'days', MARCH_10), loadedDate)).toEqual([null, 3]);
});
