import { t } from '@/core/texts/translations';
import {
  DEFAULT_TEMPLATE_SETTINGS,
  getValidWebsiteTemplateColor,
  TEMPLATE_COLORS,
  type TemplateColorOption,
  type WebsiteTemplateSettings,
} from '@/domain/websites/websiteTemplateSettings';

/** One choice of the customizer. */
export interface WebsiteCustomizerOption {
  readonly label: string;
  /** What choosing it changes. */
  readonly templateSettings: Partial<WebsiteTemplateSettings>;
  readonly colorInfo?: TemplateColorOption;
}

/** The legacy template has nothing to choose from: whoever chooses leaves it for the default one. */
const leaveLegacy = ({ template }: WebsiteTemplateSettings) =>
  template === 'legacy' ? { template: DEFAULT_TEMPLATE_SETTINGS.template } : {};

export function getTemplateOptions({ color1 }: WebsiteTemplateSettings): readonly WebsiteCustomizerOption[] {
  const names = [
    ['Minimalist', 'minimalist'],
    ['Bold', 'bold'],
    ['Elegant', 'elegant'],
  ] as const;
  return names.map(([label, template]) => ({
    label,
    templateSettings: { template, color1: getValidWebsiteTemplateColor(template, color1) },
  }));
}

export function getColorOptions(settings: WebsiteTemplateSettings): readonly WebsiteCustomizerOption[] {
  const base = leaveLegacy(settings);
  return TEMPLATE_COLORS[base.template ?? settings.template].map((colorInfo) => ({
    label: colorInfo.name,
    templateSettings: { ...base, color1: colorInfo.color },
    colorInfo,
  }));
}

export function getPhotoSourceOptions(settings: WebsiteTemplateSettings): readonly WebsiteCustomizerOption[] {
  const base = leaveLegacy(settings);
  return [
    { label: t('hot'), templateSettings: { ...base, workSort: 'hot' } },
    { label: t('new'), templateSettings: { ...base, workSort: 'new' } },
    { label: t('top'), templateSettings: { ...base, workSort: 'top' } },
    { label: t('custom'), templateSettings: { ...base, workSort: 'custom' } },
  ];
}

export function getGridSizeOptions(settings: WebsiteTemplateSettings): readonly WebsiteCustomizerOption[] {
  const base = leaveLegacy(settings);
  return [
    { label: t('compact'), templateSettings: { ...base, gridSize: 'compact' } },
    { label: t('standard'), templateSettings: { ...base, gridSize: 'standard' } },
    { label: t('large'), templateSettings: { ...base, gridSize: 'jumbo' } },
  ];
}

/** The option that is chosen already, if any is. */
export function findSelectedOption(
  options: readonly WebsiteCustomizerOption[],
  settings: WebsiteTemplateSettings,
): WebsiteCustomizerOption | undefined {
  return options.find(({ templateSettings }) =>
    Object.entries(templateSettings).every(
      ([field, value]) => settings[field as keyof WebsiteTemplateSettings] === value,
    ),
  );
}
