import { config } from '@/core/settings/config';

import { getWebContentUrl } from './WebContentScreen';

const web = `${config.appUrl}/web`;

test.each([
  [{ subpath: '/about', lang: 'fr', x: null }, `${web}/about?lang=fr`],
  [{}, web],
  [{ subpath: '/../admin' }, null],
  [{ subpath: '/%2e%2e/admin' }, null],
  [{ subpath: '\\..\\admin' }, null],
  [{ subpath: '-other' }, null],
])('%o shows %s', (params, url) => {
  expect(getWebContentUrl(params)).toBe(url);
});
