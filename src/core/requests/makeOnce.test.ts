import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';

import { makeOnce } from './makeOnce';

const lost = new ApiError(undefined, undefined, { url: '' });

beforeEach(() => {
  setUnsentOwner(7);
  dropAllUnsentOf(7);
});

/** A service that makes businesses; `answer` may lose what it says. */
function setUp() {
  const made = ['Row'];
  const create = (answer: () => void = () => {}) =>
    makeOnce('business/ida', {
      before: [...made],
      find: async (before) => made.find((name) => !before.includes(name)),
      async make() {
        made.push(`Row ${made.length}`);
        answer();
        return made.at(-1)!;
      },
    });
  return { made, create };
}

const lose = () => {
  throw lost;
};

test('what a lost answer made is found, and the next one is a new one', async () => {
  const { made, create } = setUp();
  await expect(create(lose)).rejects.toBe(lost);
  expect(await create()).toBe('Row 1');
  expect(await create()).toBe('Row 2');
  expect(made).toHaveLength(3);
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
