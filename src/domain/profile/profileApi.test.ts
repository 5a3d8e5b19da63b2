import { PretendApi } from '../../../test/PretendApi';
import { fetchProfileRecentCollaborators } from './profileApi';
import { fetchBlockStatusMap } from './profileNetworkApi';

const collaborator = { profile: { id: 2 }, count: 3 };

test.each([
  { name: 'a yes', records: { boolean: [true], collaborator: [collaborator] }, gives: [collaborator] },
  { name: 'a yes in a record', records: { boolean: [{ boolean: true }], collaborator: [] }, gives: [] },
  { name: 'no', records: { boolean: [{ boolean: false }], collaborator: [collaborator] }, gives: [] },
  { name: 'no word', records: { boolean: [], collaborator: [collaborator] }, gives: [] },
])('recent collaborators after $name', async ({ records, gives }) => {
  const api = new PretendApi().on('GET /v2/profiles/ana/recent-collaborators', records);
  await expect(fetchProfileRecentCollaborators(api, { slug: 'ana', limit: 25 })).resolves.toEqual(gives);
});

test('a yes without collaborators is a broken answer', async () => {
  const api = new PretendApi().on('GET /v2/profiles/ana/recent-collaborators', { boolean: [true] });
  const request = fetchProfileRecentCollaborators(api, { slug: 'ana', limit: 25 });
  await expect(request).rejects.toThrow('Expected collabs in response');
});

test('blocks are found by number', async () => {
  const api = new PretendApi().on('GET /v2/profiles/ana/blocked-profiles/ben', {
    blockedProfileStatusMap: [{ 7: true, 12: false }],
  });
  const blocks = await fetchBlockStatusMap({ apiClient: api, blockerSlug: 'ana', blockedSlug: 'ben' });
  expect([...blocks]).toEqual([
    [7, true],
    [12, false],
  ]);
});
