import type { JobContractAndPost } from '@/domain/jobs/jobContractApi';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createSharedContractsLoader } from './createSharedContractsLoader';
import { filterContractsInRange } from './filterContractsInRange';

const ana = { id: 1, slug: 'ana' };
const ben = { id: 2, slug: 'ben' };
const cleo = { id: 3, slug: 'cleo' };
const APPLIED = 'GET /v2/profiles/ben/contracts/ana';
const HIRED = 'GET /v2/profiles/ana/contracts/ben';

const createPair = (id: number, dates: object = {}, closeDate: number | null = null) =>
  ({
    contract: { id, dateFirstProposed: 50, dateFinalized: null, ...dates },
    post: { closeDate },
  }) as JobContractAndPost;
const answer = (...pairs: JobContractAndPost[]) => ({ jobContractAndPost: pairs });
const query = { profile: ana, otherProfile: ben, limit: 10, activeStartDate: 10, activeEndDate: 100 };
const getIds = (pairs: readonly JobContractAndPost[] | null) => pairs?.map(({ contract }) => contract.id);

test('both directions are asked once for a range, and each contract is listed once', async () => {
  const api = new PretendApi()
    .on(APPLIED, answer(createPair(1), createPair(2, { dateFirstProposed: null })))
    .on(HIRED, answer(createPair(1), createPair(3)));
  const load = createSharedContractsLoader();

  expect(getIds(await load(api, query))).toEqual([1, 2, 3]);
  // Known ones are sorted out by their dates, and a draft has none.
  expect(getIds(await load(api, query))).toEqual([1, 3]);
  expect(await load(api, { ...query, activeStartDate: null, activeEndDate: null })).toBeNull();
  expect(api.requests).toHaveLength(2);
  expect(api.asked(APPLIED)[0]?.statuses).toContain(',draft');
  expect(api.asked(HIRED)[0]?.statuses).not.toContain('draft');
});

test('who asks again while the requests run gets their answer', async () => {
  const applied = createDelayedAnswer();
  const api = new PretendApi().on(APPLIED, applied.answer).on(HIRED, answer());
  const load = createSharedContractsLoader();
  const answers = [load(api, query), load(api, query)];
  applied.resolve(answer(createPair(1)));
  expect((await Promise.all(answers)).map(getIds)).toEqual([[1], [1]]);
  expect(api.requests).toHaveLength(2);
});

test('a failed range is asked for again, and other people have other contracts', async () => {
  const api = new PretendApi().on(APPLIED, new Error('Offline')).on(HIRED, answer());
  const load = createSharedContractsLoader();
  await expect(load(api, query)).rejects.toThrow('Offline');
  api.on(APPLIED, answer(createPair(1)));
  expect(getIds(await load(api, query))).toEqual([1]);

  api.on('GET /v2/profiles/cleo/contracts/ana', answer()).on('GET /v2/profiles/ana/contracts/cleo', answer());
  expect(await load(api, { ...query, otherProfile: cleo })).toEqual([]);
});

test.each<{ pair: JobContractAndPost; start?: number; end?: number; isKept: boolean }>([
  { pair: createPair(1, { dateFirstProposed: null }), isKept: true },
  { pair: createPair(1, { dateFirstProposed: null }), end: 60, isKept: false },
  { pair: createPair(1), end: 49, isKept: false },
  { pair: createPair(1, { dateFinalized: 70 }), start: 71, isKept: false },
  { pair: createPair(1, {}, 70), start: 71, isKept: false },
  { pair: createPair(1, {}, Date.now() + 1e9), start: Date.now(), isKept: true },
])('$pair between $start and $end: $isKept', ({ pair, start = null, end = null, isKept }) => {
  expect(filterContractsInRange([pair], start, end)).toEqual(isKept ? [pair] : []);
});
