import { PretendApi } from '../../../../test/PretendApi';
import type { JobContract } from '../jobContract';
import { createDescriptionSaver } from './createDescriptionSaver';

const contract = {
  id: 7,
  version: 3,
  initialMessage: 'Hello',
  isPaid: true,
  rateType: 'fixed',
  currencyCode: 'USD',
  currencyMajorPart: 100,
  currencyMinorPart: 0,
} as JobContract;
const UPDATE = 'POST /v2/job-contracts/7/update-as-applicant';
const REMOVE = 'POST /v2/job-contracts/7/remove-attachment';
const ADD = 'POST /v2/job-contracts/7/add-attachment';
const upload = { uuid: 'abc', extension: 'pdf', originalFileName: 'Me.pdf' };

const createApi = () => new PretendApi().on(UPDATE, {}).on(REMOVE, {}).on(ADD, {});
const change = {
  message: 'Hello',
  note: ' Newer ',
  removedAttachmentIds: [] as number[],
  finishUploads: () => Promise.resolve([upload]),
};

test('the note goes with the first change, and what did not change is not sent', async () => {
  const api = createApi();
  await createDescriptionSaver(api, contract)({ ...change, removedAttachmentIds: [4] });
  expect(api.received(UPDATE)).toEqual([]);
  expect(api.received(REMOVE)).toEqual([{ attachmentId: 4, changeLogNote: 'Newer' }]);
  expect(api.received(ADD)).toEqual([{ ...upload, changeLogNote: null }]);
});

test('after a failure only the rest is sent', async () => {
  const api = createApi().on(ADD, new Error('Offline'));
  const save = createDescriptionSaver(api, contract);
  const all = { ...change, message: 'Hi', removedAttachmentIds: [4] };
  await expect(save(all)).rejects.toThrow('Offline');
  api.on(ADD, {});
  await save(all);
  expect([UPDATE, REMOVE, ADD].map((name) => api.received(name).length)).toEqual([1, 1, 2]);
});

test('a refused text is sent again on top of what the other side changed', async () => {
  const api = createApi()
    .on(UPDATE, new Error('This has changed meanwhile'))
    .on('GET /v2/job-contracts/7', { jobContract: [{ ...contract, version: 4, currencyMajorPart: 120 }] });
  const save = createDescriptionSaver(api, contract);
  await expect(save({ ...change, message: 'Hi' })).rejects.toThrow();
  api.on(UPDATE, {});
  await save({ ...change, message: 'Hi' });
  expect(api.received(UPDATE)).toMatchObject([
    { expectedVersion: 3, currencyMajorPart: 100 },
    { expectedVersion: 4, currencyMajorPart: 120, initialMessage: 'Hi', changeLogNote: 'Newer' },
  ]);
});
