import { getChanges } from './getChanges';

test.each([
  {
    what: 'what stayed',
    before: { title: 'Dunes', tags: ['sea'] },
    after: { title: 'Dunes', tags: ['sea'] },
    gives: {},
  },
  {
    what: 'what was added to a list',
    before: { tags: ['sea'] },
    after: { tags: ['sea', 'sky'] },
    gives: { tags: ['sea', 'sky'] },
  },
  {
    what: 'what was emptied',
    before: { title: 'Dunes', note: 'Wet' },
    after: { title: '', note: undefined },
    gives: { title: '', note: null },
  },
  {
    what: 'what was empty in another way',
    before: { title: null },
    after: { title: '', note: undefined },
    gives: {},
  },
  { what: 'what says "no"', before: {}, after: { isOpen: false }, gives: { isOpen: false } },
  {
    what: 'fields that the form lacks',
    before: { title: 'Dunes', id: 7 },
    after: { title: 'Tides' },
    gives: { title: 'Tides' },
  },
])('$what: $gives', ({ before, after, gives }) => {
  expect(getChanges(before, after)).toEqual(gives);
});

test('an amount comes with its currency, and alone where neither changed', () => {
  const groups = [['amount', 'currency']] as const;
  const before = { amount: 5, currency: 'EUR', title: 'Dunes' };
  expect(getChanges(before, { ...before, amount: 6 }, groups)).toEqual({ amount: 6, currency: 'EUR' });
  expect(getChanges(before, { ...before, title: 'Tides' }, groups)).toEqual({ title: 'Tides' });
});
