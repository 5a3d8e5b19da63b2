import type * as Translations from './translations';

const device = vi.hoisted(() => ({ languages: ['en'] as string[] }));
const storage = vi.hoisted(() => ({ getValue: vi.fn(), setValue: vi.fn() }));
const restartApp = vi.hoisted(() => vi.fn(async () => {}));

vi.mock('@/platform/device', () => ({
  getLocales: () => device.languages.map((languageCode) => ({ languageCode })),
}));
vi.mock('@/core/storage/storage', () => storage);
vi.mock('@/core/start/restartApp', () => ({ restartApp }));
vi.mock('./texts', () => {
  const texts: Record<string, unknown> = {
    comments: { one: '1 comment', other: '{{count}} comments' },
    welcomeBackName: 'Welcome back, {{name}}',
    logOut: 'Log Out',
  };
  return { getAllTexts: () => texts, findText: (key: string) => texts[key] };
});

async function start(languages: string[], chosen: unknown = null) {
  device.languages = languages;
  storage.getValue.mockImplementation(async () => {
    if (chosen instanceof Error) throw chosen;
    return chosen;
  });
  vi.resetModules();
  const translations: typeof Translations = await import('./translations');
  const translate = translations.t as (key: string, values?: Translations.TextValues) => string;
  return { ...translations, translate, getCurrentLocale: () => translations.currentLocale };
}

test('the device and the member choose the language', async () => {
  const french = await start(['fr'], 'pg');
  expect(french.getCurrentLocale()).toBe('en');
  await french.initializeLocale();
  expect(french.getCurrentLocale()).toBe('pg');
  expect(french.translate('logOut')).toBe('Oglay Utoay');
  expect(french.translate('comments', { count: 3 })).toBe('3 comments');

  const broken = await start([], new Error('Storage is full'));
  await broken.initializeLocale();
  expect(broken.getCurrentLocale()).toBe('en');
});

test.each([
  ['en-GB', 'en'],
  ['pg', 'pg'],
  ['constructor', 'en'],
  ['', 'en'],
  [undefined, 'en'],
])('%j is read as %s', async (code, locale) => {
  expect((await start(['en'])).getValidLocale(code)).toBe(locale);
});

test('a choice is stored, and takes effect in the restarted app', async () => {
  const { resetLocale } = await start(['en']);
  storage.setValue.mockRejectedValue(new Error('Storage is full'));
  await resetLocale('pg');
  expect(storage.setValue).toHaveBeenCalledWith('selectedLocale', 'pg');
  expect(restartApp).toHaveBeenCalledOnce();
});

test('values are inserted as they are', async () => {
  const { translate } = await start(['en']);
  expect([1, 0, 5].map((count) => translate('comments', { count }))).toEqual([
    '1 comment',
    '0 comments',
    '5 comments',
  ]);
  expect(translate('welcomeBackName', { name: '$& {{name}}' })).toBe('Welcome back, $& {{name}}');
  expect(translate('welcomeBackName', { other: 1 })).toBe('Welcome back, {{name}}');
});

test.each([
  ['Hello', 'Ellohay'],
  ['world', 'orldway'],
  ['apple', 'appleway'],
  ['Try', 'Tryay'],
  ['Out', 'Utoay'],
  ['Sure?', 'Ure?say'],
  ['', 'ay'],
  ['{{name}}', 'Ame}}{{nay'],
])('%s is %s in Pig Latin', async (word, expected) => {
  expect((await start(['en'])).translatePigLatin(word)).toBe(expected);
});
