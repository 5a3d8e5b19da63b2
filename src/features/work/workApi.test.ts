import { PretendApi } from '../../../test/PretendApi';
import type { Work } from './work';
import { fetchWorksForProfile } from './workApi';

const createWork = (slug: string, hasSensitiveContent: boolean) => ({ slug, hasSensitiveContent }) as Work;
const records = { work: [createWork('a', false), createWork('b', true)] };
const page = { slug: 'ana', offset: 0, limit: 50, excludeSensitiveContent: true };

test('sensitive works are left out and counted, but never from the private ones', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/latest-works-grouped', records)
    .on('GET /v2/profiles/ana/private-works', records);

  const latest = await fetchWorksForProfile({ ...page, apiClient, type: 'latest', experimentalFeed: true });
  expect(latest).toMatchObject({
    works: [{ slug: 'a' }],
    entries: [null],
    total: null,
    excludedSensitiveWorks: 1,
  });

  const own = await fetchWorksForProfile({ ...page, apiClient, type: 'private', experimentalFeed: true });
  expect(own.works).toHaveLength(2);
  expect(own.excludedSensitiveWorks).toBeUndefined();
});

test("the service's own profile has no works, and nobody is asked", async () => {
  const apiClient = new PretendApi();
  const empty = await fetchWorksForProfile({ ...page, apiClient, slug: 'pelgra', type: 'hot' });
  expect(empty).toMatchObject({ works: [], complete: true, total: 0 });
  expect(apiClient.requests).toEqual([]);
});
