import { sortOfferedCalls } from './callOptions';

test('starred calls come first, then the latest', () => {
  const now = Date.now();
  const calls = [
    { id: 1, title: 'Closed yesterday', closeDate: now - 86_400_000 },
    { id: 2, title: 'Always open', closeDate: null },
    { id: 3, title: 'Closes tomorrow', closeDate: now + 86_400_000 },
    { id: 4, title: 'Last year’s favourite', closeDate: now - 31_536_000_000, starred: true },
  ];
  expect(sortOfferedCalls(calls).map(({ id }) => id)).toEqual([4, 2, 3, 1]);
});
