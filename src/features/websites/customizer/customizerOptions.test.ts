import {
  DEFAULT_TEMPLATE_SETTINGS,
  type WebsiteTemplateSettings,
} from '@/domain/websites/websiteTemplateSettings';

import {
  findSelectedOption,
  getColorOptions,
  getGridSizeOptions,
  getPhotoSourceOptions,
  getTemplateOptions,
} from './customizerOptions';

const GETTERS = [getTemplateOptions, getColorOptions, getPhotoSourceOptions, getGridSizeOptions];

const getSelection = (settings: WebsiteTemplateSettings) =>
  GETTERS.map((getOptions) => findSelectedOption(getOptions(settings), settings)?.label);

function choose(settings: WebsiteTemplateSettings, label: string): WebsiteTemplateSettings {
  const option = GETTERS.flatMap((getOptions) => getOptions(settings)).find((one) => one.label === label);
  return { ...settings, ...option?.templateSettings };
}

test.each([
  { template: 'bold', color1: '#fffd52', choice: 'Minimalist', gives: ['minimalist', '#fff'] },
  { template: 'bold', color1: '#fffd52', choice: 'Elegant', gives: ['elegant', '#f8f4f0'] },
  { template: 'minimalist', color1: '#f8f4f0', choice: 'Bold', gives: ['bold', '#000'] },
  { template: 'minimalist', color1: '#000', choice: 'Elegant', gives: ['elegant', '#000'] },
  // Whatever is chosen, the legacy template is left.
  { template: 'legacy', color1: '#fff', choice: 'Pink', gives: ['bold', '#fa00ff'] },
  { template: 'legacy', color1: '#fff', choice: 'New', gives: ['bold', '#fff'] },
  { template: 'legacy', color1: '#fff', choice: 'Large', gives: ['bold', '#fff'] },
  { template: 'legacy', color1: '#fff', choice: 'Elegant', gives: ['elegant', '#fff'] },
] as const)('$template in $color1, then $choice, is $gives', ({ template, color1, choice, gives }) => {
  const settings = choose({ ...DEFAULT_TEMPLATE_SETTINGS, template, color1 }, choice);
  expect([settings.template, settings.color1]).toEqual(gives);
  expect(getSelection(settings)).toContain(choice);
});

test('what is chosen is marked, and on a legacy website nothing is', () => {
  expect(getSelection(DEFAULT_TEMPLATE_SETTINGS)).toEqual(['Bold', 'White', 'Top', 'Standard']);
  expect(getSelection({ ...DEFAULT_TEMPLATE_SETTINGS, template: 'legacy' })).toEqual(
    GETTERS.map(() => undefined),
  );
});
