import { createService, type Service } from '../createService';
import { jobPosts } from '../jobs/jobPosts';
import { openBrowserAs } from '../server/testBrowser';

let service: Service;
beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.close());

const MAGAZINE = 'verande';

test.each([
  { who: 'helenesanderviken', writes: 'success', acts: 'success' }, // its editor
  { who: 'ilvatarrantine', writes: 'unauthorized', acts: 'success' }, // our staff
  { who: 'imogencastlethorpe', writes: 'unauthorized', acts: 'unauthorized' },
  { who: 'none', writes: 'unauthenticated', acts: 'unauthenticated' },
])('for a magazine, $who writes with $writes and acts with $acts', async ({ who, writes, acts }) => {
  const browser = await openBrowserAs(service.url, who);
  const job = service.db.get(jobPosts).all.find(({ status }) => status === 'open')!;
  const ask = async (path: string, body: object) => (await browser.post(path, body)).status;

  const letter = { senderSlug: MAGAZINE, body: 'Are you free in March?' };
  expect(await ask('/v2/profiles/odetteverhaeghen/message', letter)).toBe(writes);
  const invite = { forProfileSlug: MAGAZINE, token: `from-${who}` };
  for (const [path, body] of [
    ['/v2/job-posts', { posterProfileSlug: MAGAZINE, specialtyName: 'Model' }],
    [`/v2/job-posts/${job.slug}/save`, { forProfileSlug: MAGAZINE }],
    ['/v2/profiles/wrenashdownley/create-invite', invite],
  ] as const) {
    expect([path, await ask(path, body)]).toEqual([path, acts]);
  }
});
