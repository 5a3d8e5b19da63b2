import { getBioLinkUrl, getWebsiteAndBioLinkUrls, isSelfPromotionalWebsite } from './websiteAddresses';

test.each([
  ['ana.example', 'https://www.ana.example/', 'https://www.ana.example/links'],
  [
    '',
    expect.stringMatching(/^https:\/\/ana\.[\w.-]+\/$/),
    expect.stringMatching(/^https:\/\/[\w.-]+\/ana$/),
  ],
])('a member with the domain "%s" has their pages at %s and %s', (websiteDomain, websiteUrl, bioLinkUrl) => {
  const detail = { websiteEnabled: true, bioLinksEnabled: true, websiteDomain };
  expect(getWebsiteAndBioLinkUrls('ana', detail)).toEqual({ websiteUrl, bioLinkUrl });
  expect(getWebsiteAndBioLinkUrls('ana', { websiteDomain })).toEqual({ websiteUrl: null, bioLinkUrl: null });
});

test('a domain counts from the moment when it works', () => {
  const domainName = 'ana.example';
  expect(getBioLinkUrl('ana', { domainName, domainNameStatus: 'pending' })).toBe(getBioLinkUrl('ana'));
  expect(getBioLinkUrl('ana', { domainName, domainNameStatus: 'active' })).toBe(
    getBioLinkUrl('ana', domainName),
  );
});

test.each([
  ['www.Patreon.com/ana', true],
  ['https://ana.example/patreon', false],
  ['', false],
  ['not an address', false],
])('"%s" is a fan site: %s', (text, expected) => {
  expect(isSelfPromotionalWebsite(text)).toBe(expected);
});
