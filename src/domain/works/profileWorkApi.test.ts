import { PretendApi } from '../../../test/PretendApi';
import { createWork } from '../../../test/works';
import { fetchWorksForProfile, fetchWorksForProfiles } from './profileWorkApi';

const records = { work: [createWork(), createWork({ id: 2, hasSensitiveContent: true })] };
const page = { slug: 'ana', offset: 0, limit: 50, excludeSensitiveContent: true };

test('sensitive works are left out and counted, but never from the private ones', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/latest-works-grouped', records, { total: '2', complete: true })
    .on('GET /v2/profiles/ana/private-works', records);

  const latest = await fetchWorksForProfile({ ...page, apiClient, type: 'latest', experimentalFeed: true });
  expect(latest).toEqual({
    works: [records.work[0]],
    entries: [null],
    total: null,
    complete: true,
    excludedSensitiveWorks: 1,
  });

  const own = await fetchWorksForProfile({ ...page, apiClient, type: 'private', experimentalFeed: true });
  expect(own.works).toHaveLength(2);
  expect(own.excludedSensitiveWorks).toBeUndefined();
  expect(apiClient.asked('GET /v2/profiles/ana/private-works')).toEqual([
    { contentCategoryIsPrimary: 'true', excludeSensitiveContent: 'false', limit: '50', offset: '0' },
  ]);
});

test("the service's own profile has no works, and nobody is asked", async () => {
  const apiClient = new PretendApi();
  const empty = await fetchWorksForProfile({ ...page, apiClient, slug: 'pelgra', type: 'hot' });
  expect(empty).toMatchObject({ works: [], complete: true, total: 0 });
  expect(apiClient.requests).toEqual([]);
});

test('the works of several profiles come in turn, each once', async () => {
  const list = (...ids: number[]) => ({ work: ids.map((id) => createWork({ id })) });
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/hot-works', list(1, 2, 3))
    .on('GET /v2/profiles/bo/hot-works', list(4, 1));
  const fetchIds = async (limit: number) => {
    const params = { apiClient, slugs: ['ana', 'bo'], type: 'hot', offset: 0, limit } as const;
    return (await fetchWorksForProfiles(params)).map(({ id }) => id);
  };
  expect(await fetchIds(3)).toEqual([1, 4, 2, 3]);
  expect(await fetchIds(0)).toEqual([]);
});
