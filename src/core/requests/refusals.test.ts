import { ApiError } from '@/core/api/ApiError';

import { removeOnce, sendOrRefresh, sendUnlessDone } from './refusals';

const lost = new ApiError(undefined, undefined, { url: '' });
const answer = (status: string) => new ApiError(new Response(), { status }, { url: '' });
const [refused, missing] = [answer('userError'), answer('notFound')];

test.each([
  { name: 'a refusal is told once the record has been read again', error: refused, isRead: true },
  { name: 'a lost connection reads nothing', error: lost, isRead: false },
  { name: 'whose session has run out reads nothing', error: answer('unauthenticated'), isRead: false },
])('$name', async ({ error, isRead }) => {
  const steps: string[] = [];
  const sending = sendOrRefresh(
    () => Promise.reject(error),
    async () => {
      await Promise.resolve();
      steps.push('read');
    },
  );
  await sending.catch((failure: unknown) => steps.push(failure === error ? 'told' : 'another'));
  expect(steps).toEqual(isRead ? ['read', 'told'] : ['told']);
});

test('a record that can’t be read again keeps no refusal back', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of it
  const refuse = () => Promise.reject(refused);
  await expect(sendOrRefresh(refuse, () => Promise.reject(lost))).rejects.toBe(refused);

  vi.useFakeTimers();
  const told = expect(sendOrRefresh(refuse, () => new Promise(() => {}))).rejects.toBe(refused);
  await vi.runAllTimersAsync();
  await told;
  vi.useRealTimers();
});

test.each([
  { name: 'removed now', removal: null, found: 'it', error: null },
  { name: 'removed before', removal: missing, found: null, error: null },
  { name: 'removed before, with all that told of it', removal: missing, found: missing, error: null },
  { name: 'replaced', removal: missing, found: 'another', error: missing },
  { name: 'perhaps removed', removal: missing, found: lost, error: lost },
  { name: 'refused', removal: refused, found: null, error: refused },
])('what is $name fails with $error', async ({ removal, found, error }) => {
  const settle = (value: unknown) =>
    value instanceof Error ? Promise.reject(value) : Promise.resolve(value);
  const failure = await removeOnce(
    () => settle(removal),
    () => settle(found),
  ).then(
    () => null,
    (thrown: unknown) => thrown,
  );
  expect(failure).toBe(error);
});

test.each([
  { name: 'a colleague was faster', error: refused, isDone: true, fails: null },
  { name: 'refused', error: refused, isDone: false, fails: refused },
  { name: 'without a line', error: lost, isDone: true, fails: lost },
])('what somebody else may have done, $name', async ({ error, isDone, fails }) => {
  const sending = sendUnlessDone(
    () => Promise.reject(error),
    () => Promise.resolve(isDone),
  );
  expect(await sending.then(() => null).catch((thrown: unknown) => thrown)).toBe(fails);
});
