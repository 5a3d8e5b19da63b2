import { parseWebAddress } from '@/domain/links/websiteAddresses';

import type { WebsiteSettingsRecord } from '../websiteSettings';
import { getInitialWebsiteLinks } from './fakeLinks';
import { getKnownLinkTitle, getMinSortOrder } from './newLink';

const settings = { id: 5, enabled: true, domainName: null } as WebsiteSettingsRecord;

test('suggestions are where the member can be found already', () => {
  const contact = { instagram: 'ana', website: 'old.example' };
  const links = getInitialWebsiteLinks(settings, 'ana', contact);
  expect(links).toMatchObject([
    { title: 'My Pelgra Profile', sortOrder: 1, icon: null },
    { url: 'https://www.instagram.com/ana/', sortOrder: 2, description: null },
    { url: expect.stringContaining('https://ana.sites'), sortOrder: 3, icon: 'website' },
  ]);
  expect(getMinSortOrder(links)).toBe(-1);
  expect(links.map(({ id }) => id)).toEqual([links[0]!.id, links[0]!.id - 1, links[0]!.id - 2]);

  const off = { ...settings, enabled: false };
  expect(getInitialWebsiteLinks(off, 'ana', { tumbler: 'ana.tumblr' }).map(({ url }) => url)).toEqual([
    expect.stringMatching(/\/ana$/),
    'https://ana.tumblr',
  ]);
});

test.each([
  { text: ' vela.example/issues ', href: 'https://vela.example/issues', title: null },
  { text: 'http://vela.example', href: 'http://vela.example/', title: null },
  { text: 'instagram.com/ana/', href: 'https://instagram.com/ana/', title: 'Instagram - @ana' },
  { text: 'instagram.com/ana', href: 'https://instagram.com/ana', title: null },
  { text: 'www.tiktok.com/@ana', href: 'https://www.tiktok.com/@ana', title: 'TikTok - @ana' },
])('"$text" leads to $href', ({ text, href, title }) => {
  const address = parseWebAddress(text);
  expect(address?.href).toBe(href);
  expect(address && getKnownLinkTitle(address)).toBe(title);
});

test.each([
  '',
  '  ',
  'two words',
  'vela',
  'https://vela',
  'javascript:alert(1)//https://vela.example',
  'ftp://a.b/?https://',
])('"%s" is no web address', (text) => {
  expect(parseWebAddress(text)).toBeNull();
});
