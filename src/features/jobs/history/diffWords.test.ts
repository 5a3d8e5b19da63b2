import { diffWords } from './diffWords';

test('a word that was replaced stands beside the new one', () => {
  expect(diffWords('Shoot on the roof at dawn', 'Shoot on the beach at dawn')).toEqual([
    { text: 'Shoot on the ', change: 'same' },
    { text: 'roof', change: 'removed' },
    { text: 'beach', change: 'added' },
    { text: ' at dawn', change: 'same' },
  ]);
  expect(diffWords('', 'New')).toEqual([{ text: 'New', change: 'added' }]);
});

test('two long texts without a common word are told apart as a whole, and soon', () => {
  const write = (letter: string) => Array.from({ length: 20_000 }, (_, index) => letter + index).join(' ');
  const [before, after] = [write('a'), write('b')];
  const start = performance.now();
  expect(diffWords(before, after)).toEqual([
    { text: before, change: 'removed' },
    { text: after, change: 'added' },
  ]);
  expect(performance.now() - start).toBeLessThan(2000);
});
