import { getPreviewAddress } from './previewAddress';
import { DEFAULT_TEMPLATE_SETTINGS } from './websiteTemplateSettings';

const readPreview = (address: string) =>
  JSON.parse(new URL(address).searchParams.get('preview') ?? '') as object;

test('a preview shows the stored settings, or those that it carries', () => {
  expect(getPreviewAddress({ profileSlug: 'ana', page: 'home' })).toMatch(
    /^https:\/\/ana\.[^?]*\/\?preview=1$/,
  );
  expect(getPreviewAddress({ profileSlug: 'ana', page: 'links' })).toMatch(/\/ana\?preview=1$/);

  const templateSettings = { ...DEFAULT_TEMPLATE_SETTINGS, workUploaderOnly: undefined };
  const address = getPreviewAddress({ profileSlug: 'ana', page: 'home', templateSettings, noScroll: false });
  expect(Object.keys(readPreview(address))).toEqual([
    'template',
    'color1',
    'gridSize',
    'workSort',
    'googleAnalyticsId',
    'plausibleAnalyticsId',
    'bookingLabel',
    'logoUrl',
    'showPelgraBranding',
    'noScroll',
  ]);
  expect(address).toContain('%7B%22template%22%3A%22bold%22');
});
