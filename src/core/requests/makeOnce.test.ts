import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';

import { makeOnce } from './makeOnce';

const lost = new ApiError(undefined, undefined, { url: '' });

beforeEach(() => {
  setUnsentOwner(7);
  dropAllUnsentOf(7);
});

/** A service that makes businesses; `answer` may lose what it says, and `isOnline` whether one can look. */
function setUp() {
  const made = ['Row'];
  let isOnline = true;
  const create = (answer: () => void = () => {}) =>
    makeOnce('business/ida', {
      before: [...made],
      async find(before) {
        if (!isOnline) throw lost;
        return made.find((name) => !before.includes(name));
      },
      async make() {
        made.push(`Row ${made.length}`);
        answer();
        return made.at(-1)!;
      },
    });
  return { made, create, setOnline: (online: boolean) => (isOnline = online) };
}

const lose = () => {
  throw lost;
};

test('what a lost answer made is found at once, or before the next try', async () => {
  const { made, create, setOnline } = setUp();
  expect(await create(lose)).toBe('Row 1');
  setOnline(false);
  await expect(create(lose)).rejects.toBe(lost);
  setOnline(true);
  expect(await create()).toBe('Row 2');
  expect(await create()).toBe('Row 3');
  expect(made).toHaveLength(4);
});

test('a try that never arrived is made again; two presses make one', async () => {
  const { made, create } = setUp();
  const loseBoth = () => {
    made.pop();
    throw lost;
  };
  await expect(create(loseBoth)).rejects.toBe(lost);
  expect(await Promise.all([create(), create()])).toEqual(['Row 1', 'Row 1']);
  expect(made).toHaveLength(2);
});
