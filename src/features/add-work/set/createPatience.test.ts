import { ApiError, TransferError } from '@/core/api/ApiError';
import { createListeners } from '@/core/createListeners';

import { AddWorkError } from './AddWorkError';
import { createFlag } from './createFlag';
import { createPatience } from './createPatience';

const offline = new AddWorkError('uploadFailed', new TransferError());
const gateway = new ApiError(new Response('Bad gateway', { status: 502 }), undefined, { url: '' });
const refusal = new ApiError(new Response(), { status: 'userError', data: {} } as never, { url: '' });

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('window', new EventTarget());
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function tryFor(errors: readonly Error[], isWanted = () => true) {
  const flags: boolean[] = [];
  const task = vi.fn(async (attempt: number) => {
    if (errors[attempt]) throw errors[attempt];
    return 'done';
  });
  const { subscribe, tell } = createListeners();
  const keepTrying = createPatience(
    createFlag((isOn) => flags.push(isOn)),
    subscribe,
  );
  const result = keepTrying(task, { isWanted }).catch((error: unknown) => error);
  return { result, task, flags, tell };
}

test.each([
  {
    after: 'a long outage',
    errors: Array(100).fill(offline),
    ends: 'done',
    tries: 101,
    flags: [true, false],
  },
  { after: 'a hiccup of the gateway', errors: [gateway, gateway], ends: 'done', tries: 3, flags: [] },
  { after: 'a broken gateway', errors: Array(9).fill(gateway), ends: gateway, tries: 5, flags: [] },
  { after: 'a refusal', errors: [offline, refusal], ends: refusal, tries: 2, flags: [true, false] },
])('after $after', async ({ errors, ends, tries, flags }) => {
  const run = tryFor(errors as Error[]);
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(await run.result).toBe(ends);
  expect(run.task).toHaveBeenCalledTimes(tries);
  expect(run.flags).toEqual(flags);
});

test('the network is back, and the task goes on at once', async () => {
  const { result, task } = tryFor(Array(6).fill(offline));
  await vi.advanceTimersByTimeAsync(32_000); // by now the pauses are long
  expect(task).toHaveBeenCalledTimes(6);
  window.dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);
  expect(task).toHaveBeenCalledTimes(7);
  expect(await result).toBe('done');
});

test('nobody tries for what the member gave up, nor waits', async () => {
  let isWanted = true;
  const { result, task, tell } = tryFor([offline, offline], () => isWanted);
  await vi.advanceTimersByTimeAsync(500);
  tell();
  isWanted = false;
  tell();
  expect(await result).toBe(offline);
  expect(task).toHaveBeenCalledOnce();
});
