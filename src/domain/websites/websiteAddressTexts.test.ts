import { getRevalidatingUrl, getShortUrl } from './websiteAddressTexts';

test.each([
  { url: 'https://www.ana.example/', short: 'ana.example', rebuilt: 'https://www.ana.example/?revalidate=1' },
  {
    url: 'https://links.pelgra.com/ana?a=b',
    short: 'links.pelgra.com/ana?a=b',
    rebuilt: 'https://links.pelgra.com/ana?a=b&revalidate=1',
  },
])('$url reads $short', ({ url, short, rebuilt }) => {
  expect(getShortUrl(url)).toBe(short);
  expect(getRevalidatingUrl(url)).toBe(rebuilt);
});
