import { ApiError } from '@/core/api/ApiError';

import { decideAsSeen } from './decideAsSeen';

test.each([
  { how: 'is sent while nobody else has decided', current: 'open', isSent: true },
  { how: 'is done if an earlier try, or a colleague, came to the same', current: 'approved', isSent: false },
  { how: 'fails after the opposite one', current: 'rejected', isSent: false, fails: true },
])('an approval $how', async ({ current, isSent, fails = false }) => {
  const send = vi.fn(async () => {});
  const decision = decideAsSeen({
    thing: 'profile/ana',
    seen: 'open',
    wanted: 'approved',
    read: async () => current,
    send,
  });
  if (fails) await expect(decision).rejects.toMatchObject({ name: 'ApiUserError' });
  else await decision;
  expect(send).toHaveBeenCalledTimes(isSent ? 1 : 0);
});

test('who changes their mind at once is not taken for a colleague', async () => {
  let stored = 'open';
  const decide = (wanted: string) =>
    decideAsSeen({
      thing: 'profile/bo',
      seen: 'open', // the page has not read it again yet
      wanted,
      read: async () => stored,
      send: async () => void (stored = wanted),
    });
  await decide('rejected');
  await decide('approved');
  expect(stored).toBe('approved');
});

test('what was decided here is not taken for a colleague’s, though its answer got lost', async () => {
  let stored = 'open';
  const lock = () =>
    decideAsSeen({
      thing: 'profile/cy',
      seen: 'open',
      wanted: 'locked',
      saysMore: true,
      read: async () => stored,
      async send() {
        const isFirst = stored === 'open';
        stored = 'locked';
        if (isFirst) throw new ApiError(undefined, undefined, { url: '' });
      },
    });
  await expect(lock()).rejects.toThrow();
  await lock();
});
