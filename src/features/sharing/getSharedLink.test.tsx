import { getSharedLink } from './useShareActions';

test.each([
  ['https://pelgra.test/works/w1?collection=feed', 'https://pelgra.test/works/w1?collection=feed&r=42'],
  ['https://pelgra.test/works/w1?r=7', 'https://pelgra.test/works/w1?r=42'],
  ['/works/w1', '/works/w1'],
])('%s is shared as %s', (contentUrl, link) => {
  expect(getSharedLink(contentUrl, { id: 42 })).toBe(link);
  expect(getSharedLink(contentUrl, null)).toBe(contentUrl);
});
