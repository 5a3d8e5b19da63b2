import { dropAllUnsentOf, getUnsent, keepUnsent, setUnsentOwner } from '@/core/storage/unsent';

import { createDelayedAnswer } from '../../../test/PretendApi';
import { createSubmission, serveSubmission } from '../../../test/submissions';
import type { Submission } from './submission';
import {
  isSubmissionInfoUnsaved,
  refreshSubmissionInfo,
  restoreSubmissionInfo,
  saveSubmissionInfo,
  saveSubmissionInfoAgain,
} from './submissionInfoSaves';

const THING = 'submission/1/info';

beforeEach(() => {
  setUnsentOwner(7);
  dropAllUnsentOf(7);
});

const info = (title: string) => ({ title, description: '', optOutUpsells: false });
const update = (id: number) => `POST /v2/submissions/${id}/update-info`;
const open = (id: number, title: string) => restoreSubmissionInfo(createSubmission({ id, title }));
const serve = (latest: Partial<Submission> = {}) => serveSubmission(createSubmission({ id: 1, ...latest }));

test('while one text is on its way, only the newest waits, and it is the last to arrive', async () => {
  await open(1, 'Salt');
  const first = createDelayedAnswer();
  const apiClient = serve().on(update(1), first.answer);
  const save = (title: string) => saveSubmissionInfo(apiClient, 1, info(title));
  const saves = [save('Se')];
  await vi.waitFor(() => expect(apiClient.received(update(1))).toHaveLength(1));
  saves.push(save('Sea'), save('Sea Salt'));

  apiClient.on(update(1), {});
  first.resolve({});
  await Promise.all(saves);
  expect(apiClient.received(update(1))).toEqual([info('Se'), info('Sea Salt')]);
  expect([isSubmissionInfoUnsaved(1), getUnsent(THING)]).toEqual([false, null]);
});

test('what could not be saved is there on another day, in its own submission', async () => {
  await open(1, 'Salt');
  const offline = serve().on(update(1), new Error('offline'));
  await expect(saveSubmissionInfo(offline, 1, { title: 'Sea' })).rejects.toThrow('offline');

  expect(await open(2, 'Salt')).toMatchObject({ title: 'Salt' });
  expect(await open(1, 'Salt')).toMatchObject({ title: 'Sea' });
  const apiClient = serve();
  await saveSubmissionInfoAgain(apiClient, 1);
  expect(apiClient.received(update(1))).toEqual([info('Sea')]);
  expect(await open(1, 'Sea')).toMatchObject({ title: 'Sea' });
  expect([isSubmissionInfoUnsaved(1), getUnsent(THING)]).toEqual([false, null]);
});

test('what could not be saved is not sent for the next member, and waits for its own', async () => {
  await open(1, 'Salt');
  const apiClient = serve().on(update(1), new Error('offline'));
  await saveSubmissionInfo(apiClient, 1, { title: 'Sea' }).catch(() => {});
  apiClient.on(update(1), {});
  setUnsentOwner(8);
  await saveSubmissionInfoAgain(apiClient, 1);
  expect([apiClient.received(update(1)).length, await open(1, 'Salt')]).toMatchObject([1, { title: 'Salt' }]);

  setUnsentOwner(7);
  expect(await open(1, 'Salt')).toMatchObject({ title: 'Sea' });
});

test('a text that was changed elsewhere since then stays', async () => {
  await open(1, 'Salt');
  const offline = serve().on(update(1), new Error('offline'));
  await saveSubmissionInfo(offline, 1, { ...info('Sea'), description: 'Waves' }).catch(() => {});
  expect(await open(1, 'Written at the desk')).toMatchObject({
    title: 'Written at the desk',
    description: 'Waves',
  });
});

test('a change leaves what a colleague has written meanwhile', async () => {
  await open(1, '');
  const apiClient = serve({ title: 'Sea Salt', optOutUpsells: true });
  await saveSubmissionInfo(apiClient, 1, { ...info(''), description: 'Waves' });
  await saveSubmissionInfo(apiClient, 1, { ...info('Salt'), description: 'Waves' });
  const sent = { title: 'Sea Salt', description: 'Waves', optOutUpsells: true };
  expect(apiClient.received(update(1))[0]).toEqual(sent);
  expect(apiClient.received(update(1))[1]).toMatchObject({ title: 'Salt', optOutUpsells: true });
});

test('an open editor follows what was written elsewhere, below what it could not save', async () => {
  await open(1, 'Salt');
  const apiClient = serve({ title: 'Sea', description: 'At the desk' }).on(update(1), new Error('offline'));
  await saveSubmissionInfo(apiClient, 1, { description: 'Waves' }).catch(() => {});
  const latest = createSubmission({ id: 1, title: 'Sea', description: 'At the desk' });
  expect(refreshSubmissionInfo(latest)).toMatchObject({ title: 'Sea', description: 'Waves' });

  apiClient.on(update(1), {});
  await saveSubmissionInfoAgain(apiClient, 1);
  const sent = { title: 'Sea', description: 'Waves', optOutUpsells: false };
  expect(apiClient.received(update(1)).at(-1)).toEqual(sent);
  expect(refreshSubmissionInfo({ ...latest, ...sent, title: 'Salt' })).toMatchObject({ title: 'Salt' });
  expect([isSubmissionInfoUnsaved(1), getUnsent(THING)]).toEqual([false, null]);
});

test('who goes back to the first text gets it, though the answer to the other one was lost', async () => {
  await open(1, 'Salt');
  const apiClient = serve().on(update(1), new Error('offline'));
  await saveSubmissionInfo(apiClient, 1, info('Sea')).catch(() => {}); // it has arrived
  apiClient.on(update(1), {});
  await saveSubmissionInfo(apiClient, 1, info('Salt'));
  expect(apiClient.received(update(1)).at(-1)).toEqual(info('Salt'));
});

test('what the device kept may be broken', async () => {
  keepUnsent(THING, { info: { title: 4 }, stored: {} });
  expect(await open(1, 'Salt')).toMatchObject({ title: 'Salt' });
});
