import type { WebsiteLink, WebsiteSettingsRecord } from '@/features/websites/websiteSettings';

import { createService, type Service } from '../createService';
import { changeDetail } from '../profile/changeMember';
import { members } from '../profile/members';
import { openBrowser } from '../server/testBrowser';

const MIRELA = '/v2/websites/by-slug/mirelapetrosian';
const PAGE = '/hosted/mirelapetrosian.sites-staging.pelgra.com/';

let service: Service;

beforeEach(async () => {
  service = await createService();
});
afterEach(() => service.close());

test('a website comes with its first switch, and is its owner’s to change', async () => {
  const browser = openBrowser(service.url);
  const readSettings = () => browser.read<WebsiteSettingsRecord>(MIRELA);
  expect(await readSettings()).toEqual([]);
  await browser.post(`${MIRELA}/set-enabled`, { enabled: true });
  expect(await readSettings()).toMatchObject([{ enabled: true, bioLinksEnabled: false, template: 'bold' }]);

  await browser.post(`${MIRELA}/template-settings`, { template: 'minimalist', color1: '#fffd52' });
  expect(await readSettings()).toMatchObject([
    { template: 'minimalist', color1: '#fff', gridSize: 'standard' },
  ]);

  service.logIn('odetteverhaeghen');
  const other = openBrowser(service.url);
  expect(await other.post(`${MIRELA}/set-enabled`, { enabled: false })).toMatchObject({
    status: 'unauthorized',
  });
});

test('links are kept in their order', async () => {
  const browser = openBrowser(service.url);
  const mirela = service.db.get(members).bySlug('mirelapetrosian')!;
  changeDetail(mirela, { contact: { ...mirela.detail.contact, tiktok: 'https://www.tiktok.com/@mire' } });
  await browser.post(`${MIRELA}/set-bio-links-enabled`, { enabled: true });
  const [settings] = await browser.read<WebsiteSettingsRecord>(MIRELA);
  const page = await fetch(`${service.url}/hosted/links-staging.pelgra.com/mirelapetrosian`);
  expect(await page.text()).toMatch(/My Instagram.*My TikTok/s); // what the app suggests, until she has links of her own
  const links = `/v2/websites/${settings?.id}/links`;
  const readLinks = async () => {
    const { payload } = await browser.get(MIRELA);
    return payload.flatMap(({ recordType, records }) =>
      recordType === 'websiteLink' ? (records as WebsiteLink[]) : [],
    );
  };
  await browser.post(links, { title: 'Shop', url: 'https://shop.example', sortOrder: 2 });
  await browser.post(links, { title: 'Book', url: 'https://book.example', sortOrder: 1 });
  const [book, shop] = await readLinks();
  expect([book?.title, shop?.title]).toEqual(['Book', 'Shop']);

  await browser.post(`/v2/websites/${settings?.id}/reorder-links`, { ids: [shop?.id, book?.id] });
  expect((await readLinks()).map(({ title }) => title)).toEqual(['Shop', 'Book']);
  expect(await browser.post(links, { title: 'Trap', url: 'javascript:alert(1)' })).toMatchObject({
    status: 'badRequest',
  });
});

test('visitors see a website once it is on, a preview shows it before', async () => {
  const open = (query = '') => fetch(`${service.url}${PAGE}${query}`);
  expect((await open()).status).toBe(404);
  const preview = encodeURIComponent(
    JSON.stringify({ template: 'elegant', color1: '#000', bookingLabel: 'sayHi' }),
  );
  const page = await (await open(`?preview=${preview}`)).text();
  expect(page).toContain('Mirela Petrosian');
  expect(page).toContain('background: #000');
  expect(page).toContain('Say hi');

  const browser = openBrowser(service.url);
  await browser.post(`${MIRELA}/set-enabled`, { enabled: true });
  expect((await open()).status).toBe(200);
  const [settings] = await browser.read<WebsiteSettingsRecord>(MIRELA);
  const range = 'startDate=2020-01-01&endDate=2099-01-01';
  const visits = await browser.read(`/v2/websites/${settings!.id}/visit-count?${range}`);
  expect(visits).toMatchObject([{ count: 0 }]);
});
