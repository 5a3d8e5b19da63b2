import type { Work } from '@/domain/works/work';

import { PretendApi } from '../../../../test/PretendApi';
import { saveWebsiteWorks } from './websiteWorksApi';

const makeWorks = (ids: readonly number[]) => ids.map((id) => ({ id }) as Work);

test.each([
  { stored: [1, 2], works: [2, 1], sends: [], order: [2, 1] },
  {
    stored: [1, 2],
    works: [3, 2, 4],
    sends: ['POST works 3', 'POST works 4', 'DELETE works/1'],
    order: [3, 2, 4],
  },
  { stored: [1, 2], works: [], sends: ['DELETE works/1', 'DELETE works/2'], order: [] },
  // A colleague added 5 meanwhile, and removed 1.
  { stored: [5, 2], works: [2, 1, 3], sends: ['POST works 3'], order: [2, 3, 5] },
])('from 1 and 2 to $works, with $stored there by now', async ({ stored, works, sends, order }) => {
  const api = new PretendApi()
    .on('GET /v2/websites/by-slug/ana/works', { work: makeWorks(stored) })
    .on('POST /v2/websites/5/works', {})
    .on('DELETE /v2/websites/5/works/1', {})
    .on('DELETE /v2/websites/5/works/2', {})
    .on('POST /v2/websites/5/reorder-works', {});
  await saveWebsiteWorks(api, {
    slug: 'ana',
    websiteId: 5,
    before: makeWorks([1, 2]),
    works: makeWorks(works),
  });

  const sent = api.requests.map(({ name, body }) => {
    const workId = (body as { workId?: number } | undefined)?.workId;
    return `${name.replace('/v2/websites/5/', '')}${workId ? ` ${workId}` : ''}`;
  });
  expect(sent).toEqual(['GET /v2/websites/by-slug/ana/works', ...sends, 'POST reorder-works']);
  expect(api.received('POST /v2/websites/5/reorder-works')).toEqual([{ ids: order }]);
});
