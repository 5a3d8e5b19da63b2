import type { WebsiteSettingsRecord } from '@/features/websites/websiteSettings';

import { getWebsiteTemplateSettings } from './websiteTemplateSettings';

const record = {
  id: 3,
  enabled: true,
  gridSize: '' as 'standard',
  googleAnalyticsId: 'G-1',
  showPelgraBranding: false,
  domainName: 'ana.example',
} as WebsiteSettingsRecord;

test.each([
  { template: 'minimalist', color1: '#fffd52', gives: '#fff' }, // only "bold" has yellow
  { template: 'elegant', color1: '#fffd52', gives: '#f8f4f0' },
  { template: 'bold', color1: '#fffd52', gives: '#fffd52' },
  { template: 'bold', color1: '', gives: '#000' },
  { template: 'legacy', color1: '#000', gives: '#fff' },
] as const)('$template with "$color1" shows $gives', ({ template, color1, gives }) => {
  expect(getWebsiteTemplateSettings({ ...record, template, color1 })).toMatchObject({
    template,
    color1: gives,
  });
});

test('gaps are filled, the member’s own settings stay, and nothing else comes along', () => {
  const settings = getWebsiteTemplateSettings({ ...record, template: 'bold', color1: '#000' });
  expect(settings).toMatchObject({ gridSize: 'standard', workSort: 'top', googleAnalyticsId: 'G-1' });
  expect(settings.showPelgraBranding).toBe(false);
  expect(settings).not.toHaveProperty('id');
  expect(settings).not.toHaveProperty('domainName');
  expect(getWebsiteTemplateSettings(null)).toMatchObject({ template: 'bold', color1: '#fff' });
  const newer = { ...record, template: 'next year’s' as 'bold', color1: '#0f0' };
  expect(getWebsiteTemplateSettings(newer)).toMatchObject({ template: 'bold', color1: '#000' });
});
