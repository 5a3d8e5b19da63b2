import { type FieldRules, getFieldChanges, isFieldAsked } from './fieldRules';

interface Trip {
  readonly by: 'train' | 'car' | null;
  readonly seat: string | null;
  readonly snacks: readonly string[];
  readonly plate: string | null;
  readonly playlist: string | null;
  readonly insurance: string | null;
}

const isByCar = ({ by }: Trip) => by === 'car';
const fields: FieldRules<Trip> = {
  seat: { when: ({ by }) => by === 'train', empty: 'any' },
  snacks: { offers: (snack, { by }) => by === 'car' || snack !== 'garlic' },
  plate: { when: isByCar },
  playlist: { about: ['by', 'plate'] },
  insurance: { when: isByCar, stays: true },
};
const train: Trip = {
  by: 'train',
  seat: '4a',
  snacks: ['nuts'],
  plate: null,
  playlist: 'Rails',
  insurance: 'yearly',
};
const car: Trip = { ...train, by: 'car', seat: 'any', snacks: ['garlic', 'nuts'], plate: 'B 7' };

test.each<{ what: string; record: Trip | null; changes: Partial<Trip>; sent: Partial<Trip> }>([
  { what: 'an answer that others need', record: train, changes: { seat: '5b' }, sent: { seat: '5b' } },
  {
    what: 'another answer clears what nobody asks for now, or was said about the old one',
    record: car,
    changes: { by: 'train' },
    sent: { by: 'train', snacks: ['nuts'], plate: null, playlist: null },
  },
  {
    what: 'the same answer again takes nothing back',
    record: car,
    changes: { by: 'car' },
    sent: { by: 'car' },
  },
  {
    what: 'what is said along with it stays',
    record: train,
    changes: { by: 'car', playlist: 'Roads' },
    sent: { by: 'car', seat: 'any', playlist: 'Roads' },
  },
  {
    what: 'a whole form goes without its hidden fields',
    record: train,
    changes: { ...train, plate: 'typed before', insurance: 'none' },
    sent: { by: 'train', seat: '4a', snacks: ['nuts'], playlist: 'Rails' },
  },
  {
    what: 'a field that never had an answer gets none by the way',
    record: { ...car, seat: null },
    changes: { playlist: 'Roads' },
    sent: { playlist: 'Roads' },
  },
  {
    what: 'what was pointless before stays as it is',
    record: { ...train, plate: 'B 7' },
    changes: { seat: '5b' },
    sent: { seat: '5b' },
  },
  {
    what: 'a new record too',
    record: null,
    changes: { by: 'train', seat: '1c', plate: 'B 7' },
    sent: { by: 'train', seat: '1c' },
  },
])('$what', ({ record, changes, sent }) => {
  expect(getFieldChanges(fields, record, changes)).toEqual(sent);
});

test('only what applies is asked', () => {
  expect(isFieldAsked(fields, 'plate', car)).toBe(true);
  expect(isFieldAsked(fields, 'plate', train)).toBe(false);
  expect(isFieldAsked(fields, 'playlist', train)).toBe(true);
});
