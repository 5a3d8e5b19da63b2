import type { JobContract } from '@/domain/jobs/jobContract';

import { PretendApi } from '../../../../test/PretendApi';
import { saveDescription } from './saveDescription';

const contract = {
  id: 7,
  version: 3,
  initialMessage: 'Hello',
  isPaid: true,
  rateType: 'fixed',
  currencyCode: 'USD',
  currencyMajorPart: 100,
  currencyMinorPart: 0,
  attachments: [{ id: 4, uuid: 'old' }],
  changeLogs: [{ note: null }],
} as unknown as JobContract;
const GET = 'GET /v2/job-contracts/7';
const UPDATE = 'POST /v2/job-contracts/7/update-as-applicant';
const REMOVE = 'POST /v2/job-contracts/7/remove-attachment';
const ADD = 'POST /v2/job-contracts/7/add-attachment';
const upload = { uuid: 'abc', extension: 'pdf', originalFileName: 'Me.pdf' };

const createApi = () =>
  new PretendApi()
    .on(GET, { jobContract: [contract] })
    .on(UPDATE, {})
    .on(REMOVE, {})
    .on(ADD, {});
const change = {
  message: 'Hello',
  note: 'Newer',
  finishFiles: async () => ({ uploads: [upload], removedUuids: ['old'] }),
};

test('the note goes with the first change, and what did not change is not sent', async () => {
  const api = createApi();
  await saveDescription(api, contract, change);
  expect(api.received(UPDATE)).toEqual([]);
  expect(api.received(REMOVE)).toEqual([{ attachmentId: 4, changeLogNote: 'Newer' }]);
  expect(api.received(ADD)).toEqual([{ ...upload, changeLogNote: null }]);
});

test('after a failure only the rest is sent', async () => {
  const api = createApi().on(ADD, new Error('Offline'));
  await expect(saveDescription(api, contract, { ...change, message: 'Hi' })).rejects.toThrow('Offline');
  const changeLogs = [...contract.changeLogs, { note: 'Newer' }];
  const half = { ...contract, initialMessage: 'Hi', attachments: [], changeLogs };
  api.on(GET, { jobContract: [half] }).on(ADD, {});
  await saveDescription(api, contract, { ...change, message: 'Hi' });
  expect([UPDATE, REMOVE, ADD].map((name) => api.received(name).length)).toEqual([1, 1, 2]);
  expect(api.received(ADD).at(-1)).toMatchObject({ changeLogNote: null });
});

test('a text that arrived, though its files did not, can be taken back', async () => {
  const api = createApi().on(GET, { jobContract: [{ ...contract, initialMessage: 'Hi' }] });
  await saveDescription(api, contract, { ...change, triedMessages: ['Hi'] });
  expect(api.received(UPDATE)).toMatchObject([{ initialMessage: 'Hello' }]);
});

test('a text is saved on top of what the other side changed, and leaves alone what its writer did', async () => {
  const latest = { ...contract, version: 4, currencyMajorPart: 120, initialMessage: 'From the tablet' };
  const api = createApi().on(GET, { jobContract: [latest] });
  await saveDescription(api, contract, change);
  expect(api.received(UPDATE)).toEqual([]);
  await saveDescription(api, contract, { ...change, message: 'Hi' });
  expect(api.received(UPDATE)).toMatchObject([
    { expectedVersion: 4, currencyMajorPart: 120, initialMessage: 'Hi', changeLogNote: 'Newer' },
  ]);
});
