import type { JobContract } from '@/features/job-contracts/jobContract';
import type { JobPost } from '@/features/jobs/jobPost';

import { createService, type Service } from '../createService';
import { openBrowser } from '../server/testBrowser';

let service: Service;
let client: ReturnType<typeof openBrowser>;
let applicant: ReturnType<typeof openBrowser>;

beforeEach(async () => {
  service = await createService({ member: 'mirelapetrosian' });
  [client, applicant] = [openBrowser(service.url), openBrowser(service.url)];
  await applicant.logIn('freyahalvorsund');
});
afterEach(() => service.close());

const BOARD = '/v2/job-posts/list-open-near';

test('the board answers its filters, and holds nothing that is not on offer', async () => {
  const all = await client.read<JobPost>(`${BOARD}?limit=100`);
  expect(all.length).toBeGreaterThan(20);
  expect(all.every(({ status }) => status === 'open')).toBe(true);

  const favours = `${BOARD}?isPaid=false&specialtyName=Model&radiusMiles=60`;
  const found = await client.read<JobPost>(`${favours}&lat=34.05&lon=-118.24`);
  expect(found.length).toBeGreaterThan(1);
  expect(found.every(({ isPaid, specialtyName }) => !isPaid && specialtyName === 'Model')).toBe(true);
  expect(await client.read<JobPost>(`${favours}&lat=38.72&lon=-9.14`)).toEqual([]); // Lisbon
});

test('a client and an applicant negotiate, and both read the same history', async () => {
  const posts = await applicant.read<JobPost>(`${BOARD}?specialtyName=Model&limit=100`);
  const post = posts.find(({ posterProfile }) => posterProfile.slug === 'mirelapetrosian')!;
  const [draft] = (
    await applicant.post('/v2/job-contracts', {
      postId: post.id,
      applicantProfileSlug: 'freyahalvorsund',
    })
  ).payload[0]!.records as JobContract[];
  const path = `/v2/job-contracts/${draft!.id}`;
  const read = async (browser = client) => (await browser.read<JobContract>(path))[0]!;

  const bid = { isPaid: true, rateType: 'daily', currencyCode: 'EUR', currencyMinorPart: 0 };
  const act = async (browser: typeof client, step: string, body = {}) => {
    const { version } = await read(browser);
    return browser.post(`${path}/${step}`, { expectedVersion: version, changeLogNote: null, ...body });
  };
  expect(await client.get(path)).toMatchObject({ status: 'unauthorized' });
  await act(applicant, 'update-as-applicant', { ...bid, currencyMajorPart: 360, initialMessage: 'Hello' });
  await act(applicant, 'propose-as-applicant');
  const { version: seen } = await read();
  await act(client, 'update-as-client', { ...bid, currencyMajorPart: 340 });
  // Who saw an older state has to look again.
  expect(await applicant.post(`${path}/accept-as-applicant`, { expectedVersion: seen })).toMatchObject({
    status: 'userError',
  });
  await act(applicant, 'accept-as-applicant');

  const contract = await read();
  expect(contract).toMatchObject({ status: 'accepted_by_both', currencyMajorPart: 340 });
  expect(
    contract.changeLogs.map(({ isApplicant, updatedValues }) => [
      isApplicant,
      updatedValues.status?.newValue,
    ]),
  ).toEqual([
    [true, 'proposed_by_applicant'],
    [false, 'offered_by_client'],
    [true, 'accepted_by_both'],
  ]);
  expect((await read(applicant)).changeLogs).toHaveLength(3);
});

test('a post that was filled leaves the board; strangers change nothing', async () => {
  const [post] = await client.read<JobPost>('/v2/profiles/mirelapetrosian/posted-job-posts?statuses=open');
  const path = `/v2/job-posts/${post!.slug}`;
  expect(await applicant.post(`${path}/close-post`, {})).toMatchObject({ status: 'unauthorized' });
  await client.post(`${path}/close-post`, { changeLogNote: null });

  expect((await client.read<JobPost>(path))[0]).toMatchObject({ status: 'canceled' });
  const left = await applicant.read<JobPost>(`${BOARD}?limit=100`);
  expect(left.map(({ slug }) => slug)).not.toContain(post!.slug);
});

test('a post under review is for its client and our team', async () => {
  const path = '/v2/profiles/gideonrustenmoor/posted-job-posts';
  expect(await applicant.read<JobPost>(path)).toEqual([]);
  await applicant.logIn('ilvatarrantine');
  expect(await applicant.read<JobPost>(path)).toMatchObject([{ moderationStatus: 'under_review' }]);
});
