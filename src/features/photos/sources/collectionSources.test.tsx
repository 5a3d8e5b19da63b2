// @vitest-environment node
import { calls } from '../../../../service/calls/calls';
import { createService, type Service } from '../../../../service/createService';
import { members } from '../../../../service/profile/members';
import { submissions } from '../../../../service/submissions/submissions';
import { ServiceClient } from '../../../../test/ServiceClient';
import { getFetchWorksForCollection } from './collectionSources';

let service: Service;
let apiClient: ServiceClient;

beforeAll(async () => {
  service = await createService();
  apiClient = new ServiceClient(service.url);
});
afterAll(() => service.close());

const viewer = { profileSlug: 'mirelapetrosian' };
const grouped = { ...viewer, experimentalCategoryFeed: 'grouped' };

function fetchPage(collectionId: string, extraParams: Record<string, unknown> = {}, offset = 0) {
  const source = getFetchWorksForCollection(collectionId, { experimentalFeedsEnabled: false });
  return source.fetchWorks(apiClient, {
    collectionId,
    offset,
    limit: source.defaultInitialLimit,
    extraParams: { ...source.defaultExtraParams, ...extraParams },
    excludeSensitiveContent: true,
  });
}

test.each<[string, Record<string, unknown>?]>([
  ['feed/popular/'],
  ['feed/latest/beauty,hair'],
  ['feed/beauty'],
  ['feed/popular/for-you', viewer],
  ['feed/popular/for-you', grouped],
  ['feed/latest/beauty,hair', grouped],
  ['feed/following/', grouped],
  ['profile/mirelapetrosian/hot'],
  ['profile/mirelapetrosian/latest', { experimentalFeed: true }],
  ['profile/tobiaswrenfeld/loved'],
  ['list/most-popular'],
  ['list/pelgra/staff-selections'],
  ['list/mirelapetrosian/loved'],
  ['discover/trending-teams'],
  ['search/{"text":""}'],
])('%s %j holds works', async (collectionId, extraParams) => {
  // An example stands for a search's words: those are turned into numbers by the web application.
  const [example] = (await fetchPage('feed/popular/')).works;
  const id = collectionId.replace('"text":""', `"workSlug":"${example!.slug}"`);
  const { works, entries } = await fetchPage(id, extraParams);
  expect(works.length).toBeGreaterThan(3);
  expect(new Set(works.map(({ slug }) => slug)).size).toBe(works.length);
  if (entries) expect(entries).toHaveLength(works.length);
});

test('a submission holds its works, its team what they make', async () => {
  const { id } = service.db.get(submissions).all.find(({ status }) => status === 'published')!;
  const own = await fetchPage(`submission/${id}`);
  const team = await fetchPage(`submission/${id}/team`);
  expect(own.works.length).toBeGreaterThan(0);
  expect(team.works.length).toBeGreaterThan(own.works.length);
});

test('an editorial holds what a magazine published', async () => {
  const sizes = service.db
    .get(calls)
    .all.slice(0, 20)
    .map(async ({ ownerId, slug }) => {
      const owner = service.db.get(members).byId(ownerId)!;
      return (await fetchPage(`editorial/${owner.profile.slug}/print/${slug}`)).works.length;
    });
  expect(Math.max(...(await Promise.all(sizes)))).toBeGreaterThan(0);
});

test('the pages of the following feed go on where the last one ended', async () => {
  const first = await fetchPage('feed/following/', grouped);
  const second = await fetchPage('feed/following/', grouped, first.works.length);
  const seen = [...first.works, ...second.works].map(({ slug }) => slug);
  expect(new Set(seen).size).toBeGreaterThan(first.works.length * 1.5);
  expect(
    first.entries!.some((entry) => entry && 'type' in entry && entry.type === 'newWorkFromProfile'),
  ).toBe(true);
});

test.each([
  ['list/vela/nothing', 'Missing path in list fetch'],
  ['list/loved', 'Missing path in list fetch'],
  ['submission/0', 'Invalid submission id: 0'],
  ['submission/first/team', 'Invalid submission id: NaN'],
  ['editorial/vela', 'Invalid editorial collection id: editorial/vela'],
  ['removed-from-portfolio/', 'Invalid collection id: removed-from-portfolio/'],
  ['search/{', 'Invalid search params'],
  ['search/7', 'Invalid search params'],
  ['profile/../latest', 'Nothing is named ".."'],
])('%s is refused before anybody is asked', async (collectionId, message) => {
  await expect(async () => fetchPage(collectionId)).rejects.toThrow(message);
});

test('an id of no known form names itself', () => {
  const getSource = () =>
    getFetchWorksForCollection('discover/top-models', { experimentalFeedsEnabled: false });
  expect(getSource).toThrow('Unrecognized collection: discover/top-models');
});
