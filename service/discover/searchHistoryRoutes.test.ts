import type { SearchEntry } from '@/features/discover/omnisearch/searchHistory';

import { createService, type Service } from '../createService';
import { openBrowserAs } from '../server/testBrowser';

let service: Service;
const RECENT = '/v2/profiles/odetteverhaeghen/recent-searches';

beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.close());

test('the last search comes first, for nobody else to see', async () => {
  const browser = await openBrowserAs(service.url, 'odetteverhaeghen');
  await browser.post('/v2/record-search', { searchType: 'member', searchedProfileId: 1001 });
  await browser.post('/v2/record-search', { searchType: 'members', location: 'Paris, France' });
  const [last, before] = await browser.read<SearchEntry>(RECENT);
  expect(last).toMatchObject({ searchType: 'members', location: 'Paris, France' });
  expect(before?.profile?.slug).toBe('mirelapetrosian');

  await browser.logIn('mirelapetrosian');
  expect((await browser.get(RECENT)).status).toBe('unauthorized');
});
