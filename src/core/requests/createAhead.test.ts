import { createAhead } from './createAhead';

afterEach(() => vi.useRealTimers());

test.each([
  { question: { page: 1, genre: 'beauty' }, seconds: 1, expected: 'early' },
  { question: { page: 2, genre: 'beauty' }, seconds: 1, expected: null },
  { question: { page: 1, genre: 'beauty' }, seconds: 60, expected: null },
])('what was asked for ahead is $expected for $question after $seconds s', async (example) => {
  vi.useFakeTimers();
  const ahead = createAhead<{ page: number; genre: string }, string>();
  ahead.ask({ page: 1, genre: 'beauty' }, async () => 'early');
  ahead.ask({ page: 1, genre: 'beauty' }, async () => 'asked twice');
  vi.advanceTimersByTime(example.seconds * 1000);
  expect(await ahead.take(example.question)).toBe(example.expected);
  expect(ahead.take(example.question)).toBeNull();
});

test('a failure that came before anybody needed the answer leaves nothing', async () => {
  const ahead = createAhead<string, string>();
  ahead.ask('session', () => Promise.reject(new Error('no network')));
  await new Promise((resolve) => setTimeout(resolve));
  expect(ahead.take('session')).toBeNull();
});

test('an answer is there at once when it has arrived, and only once', async () => {
  const ahead = createAhead<string, string>();
  ahead.ask('feed', async () => 'photos');
  expect(ahead.takeArrived('feed')).toBeNull();
  await Promise.resolve();
  expect(ahead.takeArrived('jobs')).toBeNull();
  expect(ahead.takeArrived('feed')).toBe('photos');
  expect(ahead.take('feed')).toBeNull();
});
