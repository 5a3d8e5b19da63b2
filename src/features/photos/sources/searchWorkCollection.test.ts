import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { combineEmbeddings } from './clipEmbedding';
import { fetchWorkSearch } from './searchWorkCollection';

const searchRow = { distance: 0.1, normDistance: 0.2, normLoveCount: 0.3 };
const path = 'POST /v2/works/search';
let apiClient: PretendApi;
/** The places of texts and images; the test's own web application knows no others. */
const embeddings: Record<string, unknown> = {
  'an outstanding picture, of #red #tones': [1, 0],
  'red tones': [2, 0],
  'https://x.test/a.jpg': [0, 1],
  broken: [1, 'NaN'],
};
const requestEmbedding = vi.fn((_url: string, { body }: { body: string }) => {
  const embedding = embeddings[(JSON.parse(body) as { input: string }).input];
  return Promise.resolve({ json: () => Promise.resolve({ status: embedding ? 'ok' : 'error', embedding }) });
});

beforeEach(() => {
  vi.stubGlobal('fetch', requestEmbedding);
  vi.spyOn(console, 'warn').mockReturnValue();
  requestEmbedding.mockClear();
  apiClient = new PretendApi().on(
    path,
    { work: [createWork(), { ...createWork({ id: 2 }), searchRow }] },
    { total: 2 },
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

function search(params: object, extraParams = {}) {
  const collectionId = `search/${JSON.stringify(params)}`;
  return fetchWorkSearch(apiClient, { collectionId, offset: 0, limit: 25, extraParams });
}

test('the example work is not among its likes', async () => {
  expect(await search({ workSlug: 'w1' })).toEqual({
    works: [expect.objectContaining({ slug: 'w2' })],
    entries: [searchRow],
    total: 2,
    complete: null,
    omittedWorks: 1,
  });
  expect(apiClient.received(path)).toEqual([
    expect.objectContaining({
      embedding: null,
      workSlug: 'w1',
      sort: 'similarityAndLoves',
      excludeAI: true,
      limit: 25,
    }),
  ]);
  expect(apiClient.received(path)[0]).not.toHaveProperty('qualityBoost');
});

test.each([
  [{ text: 'red tones' }, [1, 0]],
  [{ text: 'red tones', qualityBoost: 'none' }, [2, 0]],
  [{ text: 'red tones', imageUrl: 'https://x.test/a.jpg' }, [0.65, 0.35]],
  [{ imageUrl: 'https://x.test/a.jpg', workEmbeddingWeight: 0.9 }, [0, 1]],
])('%j looks around %j', async (params, embedding) => {
  await search(params);
  expect(apiClient.received(path)).toEqual([expect.objectContaining({ embedding })]);
});

test('a text is put into numbers once', async () => {
  embeddings['dawn'] = [3, 3];
  await search({ text: 'dawn', qualityBoost: 'none' });
  await search({ text: 'dawn', qualityBoost: 'none' });
  expect(requestEmbedding).toHaveBeenCalledTimes(1);
});

test('who always sees sensitive works finds them, unless the search leaves them out', async () => {
  const always = { alwaysShowSensitive: true };
  await search({ workSlug: 'w1' });
  await search({ workSlug: 'w1' }, always);
  await search({ workSlug: 'w1', excludeSensitiveContent: true }, always);
  const sent = apiClient.received(path) as { excludeSensitiveContent: boolean }[];
  expect(sent.map((body) => body.excludeSensitiveContent)).toEqual([true, false, true]);
});

test('without usable numbers nothing is searched, and the next try asks anew', async () => {
  for (const text of ['broken', 'unknown', 'broken']) {
    await expect(search({ text, qualityBoost: 'none' })).rejects.toThrow('Invalid clip embedding response');
  }
  expect(requestEmbedding).toHaveBeenCalledTimes(3);
  expect(apiClient.requests).toEqual([]);
});

test('only shares that make a whole can be combined', () => {
  const combine = (a: number[], share: number) => () =>
    combineEmbeddings([
      [a, share],
      [[0, 1], 0.35],
    ]);
  expect(combine([1, 2, 3], 0.8)).toThrow('Weights must sum up to 1.');
  expect(combine([1, 2, 3], 0.65)).toThrow('Each embedding must have the same dimensions.');
});
