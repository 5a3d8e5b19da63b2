import { getValue, setValue } from '@/core/storage/storage';

import { getAndUpdateMergeRequests, getMergeRequests } from './mergeRequests';

const stored = vi.hoisted(() => new Map<string, string>());
vi.mock('@/platform/storage', () => ({
  getItem: async (key: string) => stored.get(key) ?? null,
  setItem: async (key: string, value: string) => void stored.set(key, value),
}));

const KEY = 'mergeRequests';
const mine = { requestorId: 1, mergeProfileId: 5 };
const theirs = { requestorId: 2, mergeProfileId: 5 };

beforeEach(() => stored.clear());

test.each([
  { value: null, gives: [] },
  { value: { id: 'a' }, gives: [] },
  { value: 'text', gives: [] },
  { value: [null, 'text', { ...mine, status: 'merged' }], gives: [{ ...mine, status: 'merged' }] },
  {
    value: [{ ...mine, status: '' }, theirs],
    gives: [mine, theirs].map((one) => ({ ...one, status: 'requested' })),
  },
])('$value on the phone reads as $gives', async ({ value, gives }) => {
  await setValue(KEY, value);
  expect(await getMergeRequests()).toEqual(gives);
});

test('a new answer changes its own request only, also when two come at once', async () => {
  const [first] = await getAndUpdateMergeRequests([{ ...mine, status: 'requested' }]);
  const answers = await Promise.all([
    getAndUpdateMergeRequests([{ ...mine, status: 'merged' }]),
    getAndUpdateMergeRequests([
      { ...theirs, status: 'requested' },
      { ...theirs, status: 'declined' },
    ]),
  ]);
  const expected = [
    { ...first, status: 'merged' },
    expect.objectContaining({ ...theirs, status: 'declined' }),
  ];
  expect(answers[1]).toEqual(expected);
  await vi.waitFor(async () => expect(await getValue(KEY)).toEqual(expected));
});
