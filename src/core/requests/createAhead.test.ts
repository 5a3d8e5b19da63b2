import { createAhead } from './createAhead';

afterEach(() => vi.useRealTimers());

test.each([
  { taken: 'the same question', question: { page: 1, genre: 'beauty' }, seconds: 1, expected: 'early' },
  { taken: 'another question', question: { page: 2, genre: 'beauty' }, seconds: 1, expected: null },
  {
    taken: 'the same question, much later',
    question: { page: 1, genre: 'beauty' },
    seconds: 60,
    expected: null,
  },
])(
  'an answer that was asked for ahead is taken by $taken: $expected',
  async ({ question, seconds, expected }) => {
    vi.useFakeTimers();
    const ahead = createAhead<{ page: number; genre: string }, string>();
    ahead.ask({ page: 1, genre: 'beauty' }, async () => 'early');
    vi.advanceTimersByTime(seconds * 1000);
    expect(await ahead.take(question)).toBe(expected);
    expect(ahead.take(question)).toBeNull();
  },
);

test('a failure reaches whoever takes the answer, and nobody else', async () => {
  const ahead = createAhead<string, string>();
  ahead.ask('session', () => Promise.reject(new Error('no network')));
  await new Promise((resolve) => setTimeout(resolve));
  await expect(ahead.take('session')).rejects.toThrow('no network');
});
