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
])(
  'for a magazine, $who writes and signs in elsewhere with $writes, and acts with $acts',
  async ({ who, writes, acts }) => {
    const browser = await openBrowserAs(service.url, who);
    const job = service.db.get(jobPosts).all.find(({ status }) => status === 'open')!;
    const ask = async (path: string, body: object) => (await browser.post(path, body)).status;

    const letter = { senderSlug: MAGAZINE, body: 'Are you free in March?' };
    expect(await ask('/v2/profiles/odetteverhaeghen/message', letter)).toBe(writes);
    expect(await ask(`/v2/profiles/${MAGAZINE}/verify-instagram`, { authCode: 'code' })).toBe(writes);
    const invite = { forProfileSlug: MAGAZINE, token: `from-${who}` };
    for (const [path, body] of [
      ['/v2/job-posts', { posterProfileSlug: MAGAZINE, specialtyName: 'Model' }],
      [`/v2/job-posts/${job.slug}/save`, { forProfileSlug: MAGAZINE }],
      ['/v2/profiles/wrenashdownley/create-invite', invite],
    ] as const) {
      expect([path, await ask(path, body)]).toEqual([path, acts]);
    }
  },
);

test.each([
  { who: 'imogencastlethorpe', status: 'notFound', left: 1 },
  { who: 'ilvatarrantine', status: 'success', left: 0 }, // our staff
])('when $who deletes a member’s contact list, $left are left', async ({ who, status, left }) => {
  const owner = await openBrowserAs(service.url, 'mirelapetrosian');
  await owner.post('/v2/contact-lists/sync', { contactListSource: 'android', contacts: [] });
  const readLists = () => owner.read<{ id: number }>('/v2/mirelapetrosian/contact-lists');
  const [list] = await readLists();
  const path = `/v2/contact-lists/${list!.id}`;
  expect(await (await openBrowserAs(service.url, who)).delete(path)).toMatchObject({ status });
  expect(await readLists()).toHaveLength(left);
});

test('nobody speaks for an agency that was deleted', async () => {
  const booker = await openBrowserAs(service.url, 'roswithaengelhornig');
  const ask = async (path: string, body: object) => (await booker.post(path, body)).status;
  const write = () =>
    ask('/v2/profiles/odetteverhaeghen/message', { senderSlug: 'tallisrow', body: 'Are you free?' });
  const readJobs = () =>
    booker.read('/v2/profiles/roswithaengelhornig/posted-job-posts?includeManagedRepPosts=true');
  expect([await write(), (await readJobs()).length > 0]).toEqual(['success', true]);
  expect(await ask('/v2/organizations/tallisrow/request-delete', {})).toBe('success');
  expect([await write(), await readJobs()]).toEqual(['unauthorized', []]);
  const job = { posterProfileSlug: 'tallisrow', specialtyName: 'Model' };
  expect(await ask('/v2/job-posts', job)).toBe('unauthorized');
});
