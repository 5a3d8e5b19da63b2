import {
  distinctBy,
  getWithFallback,
  groupBy,
  keepUnchanged,
  maxBy,
  minBy,
  range,
  removeFalsyValues,
  searchElementsByKey,
  seededShuffle,
  shuffle,
  unionWith,
} from '@/core/lists';

test('distinct items keep their order', () => {
  expect(distinctBy([3, 1, 3, 2], (item) => item)).toEqual([3, 1, 2]);
  expect(unionWith([1, 1, 2], [2.2, 3], (a, b) => Math.floor(a) === Math.floor(b))).toEqual([1, 2, 3]);
});

test('an item that comes again unchanged is the one that was there, wherever it stands', () => {
  const [ana, ben] = [
    { id: 1, works: [1] },
    { id: 2, works: [2] },
  ];
  const list = keepUnchanged(
    [ana, ben],
    [
      { id: 2, works: [2] },
      { id: 1, works: [1, 3] },
      { id: 3, works: [] },
    ],
  );
  expect(list).toEqual([ben, { id: 1, works: [1, 3] }, { id: 3, works: [] }]);
  expect(list[0]).toBe(ben);
});

test('an update wins wherever it says something', () => {
  const stored = { a: 1 as number | null, b: true };
  expect(getWithFallback('a', { a: null }, stored)).toBeNull();
  expect(getWithFallback('b', { b: false }, stored)).toBe(false);
  expect(getWithFallback('a', { a: undefined }, stored)).toBe(1);
});

test('filters without a value are left out', () => {
  const filters = { a: 0, b: false, c: 'x', d: '' };
  expect(removeFalsyValues(filters)).toEqual({ c: 'x' });
  expect(removeFalsyValues(filters, { allowFalse: true })).toEqual({ b: false, c: 'x' });
  expect(Object.keys(removeFalsyValues(filters, { fillWithUndefined: true }))).toEqual(['a', 'b', 'c', 'd']);
});

test('any text can name a group', () => {
  const groups = groupBy(['__proto__', 'constructor', 'a', 'a'], (item) => item);
  expect(Object.entries(groups)).toEqual([
    ['__proto__', ['__proto__']],
    ['constructor', ['constructor']],
    ['a', ['a', 'a']],
  ]);
});

test('extremes', () => {
  expect(minBy([], Number)).toBeUndefined();
  expect(minBy(['22', '3', '10'], Number)).toBe('3');
  expect(maxBy(['22', '3', '10'], Number)).toBe('22');
});

test('shuffles keep every item; a seed always gives its own order', () => {
  const shuffledWith = (seed: number) => {
    const items = range(50);
    seededShuffle(seed, items);
    return items;
  };
  const refreshTime = 1_733_752_800_000;
  expect(shuffledWith(refreshTime)).toEqual(shuffledWith(refreshTime));
  expect(shuffledWith(refreshTime)).not.toEqual(shuffledWith(refreshTime + 1));

  const items = range(50);
  shuffle(items);
  expect(items).not.toEqual(range(50));
  expect(items.toSorted((a, b) => a - b)).toEqual(range(50));
});

test('a search ignores letter case and blanks around it', () => {
  const features = [{ title: 'Front cover' }, { title: 'Interview' }];
  expect(searchElementsByKey(features, 'title', ' COVER')).toEqual([features[0]]);
});
