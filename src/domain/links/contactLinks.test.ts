import {
  getContactInfoCount,
  getLinkMarks,
  hasContactInfo,
  hasSocialInfo,
  normalizeContactInfo,
  normalizeFacebook,
  normalizeInstagram,
  normalizePinterest,
  normalizeTikTok,
  normalizeTwitter,
  normalizeYouTube,
} from './contactLinks';

test.each([
  [normalizeInstagram, ' ana ', 'https://www.instagram.com/ana/'],
  [normalizeInstagram, 'find me at @ana now', 'https://www.instagram.com/ana/'],
  [normalizeInstagram, 'Instagram.com/ana?hl=en', 'https://www.instagram.com/ana/'],
  [normalizeTikTok, 'https://www.tiktok.com/@ana/video/1', 'https://www.tiktok.com/@ana'],
  [normalizeTikTok, '@ana', 'https://www.tiktok.com/@ana'],
  [normalizeTikTok, 'https://vm.tiktok.com/ZMabc123/', 'https://vm.tiktok.com/ZMabc123/'],
  [normalizeTikTok, 'www.tiktok.com/t/ZTabc123/', 'https://www.tiktok.com/t/ZTabc123/'],
  [normalizeFacebook, '@ana', 'https://www.facebook.com/@ana'],
  [normalizeFacebook, 'Facebook.com/ana', 'https://www.Facebook.com/ana'],
  [normalizePinterest, 'www.pinterest.com/ana', 'https://www.pinterest.com/ana'],
  [normalizeTwitter, '@ana', 'https://twitter.com/ana'],
  [normalizeTwitter, 'www.twitter.com/ana', 'https://twitter.com/ana'],
  [normalizeTwitter, 'http://example.com', 'http://example.com'],
  [normalizeTwitter, 'x.com/ana', 'https://x.com/ana'],
  [normalizeFacebook, 'm.facebook.com/ana', 'https://m.facebook.com/ana'],
  [normalizeFacebook, 'fb.com.ana', 'https://www.facebook.com/fb.com.ana'],
  [normalizePinterest, 'pinterest.co.uk/ana', 'https://pinterest.co.uk/ana'],
  [normalizeYouTube, 'youtu.be/ana', 'https://youtu.be/ana'],
  [normalizeYouTube, 'Https://youtube.com/ana', 'Https://youtube.com/ana'],
])('%o makes of "%s" the address %s', (normalize, text, address) => {
  expect(normalize(text)).toBe(address);
});

test.each([
  [{ website: 'not a site' }, ['website']],
  [
    { website: 'old.example, ana.example;', instagram: '@ana', tiktok: 'tiktok.com/@ana.p', twitter: 'ana' },
    [],
  ],
  [{ instagram: 'Ana Prado', facebook: 'facebook.com/ana', youtube: '@ana' }, ['instagram']],
  [
    { instagram: 'https://www.instagram.com/ana/?hl=en', email: 'ana@', pinterest: 'ana prado' },
    ['pinterest', 'email'],
  ],
  [{ website: ' ', facebook: null }, []],
  [{ website: 'ana@mail.example', instagram: 'ana@mail.example' }, ['website', 'instagram']],
  [{ website: 'blog.example/@ana.prado', tiktok: 'tiktok.com/@ana.prado' }, []],
])('of %o the fields %j lead nowhere', (contact, fields) => {
  expect(Object.keys(getLinkMarks(contact) ?? {})).toEqual(fields);
});

test('a contact record is completed field by field, the last of several websites stays', () => {
  const contact = {
    website: 'old.example, ana.example;',
    phone: '2125550123',
    email: 'ana@ana.example',
    facebook: ' facebook.com/ana ',
    instagram: ' ',
    twitter: '',
    youtube: null,
  };
  expect(normalizeContactInfo(contact)).toEqual({
    ...contact,
    website: 'https://ana.example',
    phone: '(212) 555-0123',
    facebook: 'https://www.facebook.com/ana',
    instagram: '',
  });
});

test.each([
  { contact: { pinterest: 'ana' }, count: 0, social: false, any: false },
  { contact: { facebook: ' ', phone: '1' }, count: 1, social: true, any: true },
  { contact: { website: 'ana.example' }, count: 1, social: true, any: true },
  {
    contact: { website: 'ana.example' },
    websiteUrl: 'https://own.example',
    count: 1,
    social: false,
    any: true,
  },
])('$contact beside the website $websiteUrl: social links $social, any $any', (row) => {
  const pages = row.websiteUrl ? { websiteUrl: row.websiteUrl, bioLinkUrl: null } : undefined;
  expect(getContactInfoCount(row.contact)).toBe(row.count);
  expect(hasSocialInfo(row.contact, pages)).toBe(row.social);
  expect(hasContactInfo(row.contact, pages)).toBe(row.any);
});
