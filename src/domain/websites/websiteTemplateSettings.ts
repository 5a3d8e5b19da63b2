import type { WebsiteSettingsRecord } from '@/features/websites/websiteSettings';

type CarriedSetting =
  | 'workUploaderOnly'
  | 'googleAnalyticsId'
  | 'plausibleAnalyticsId'
  | 'bookingLabel'
  | 'logoUrl'
  | 'showPelgraBranding';

/** How a member's public pages look. */
export interface WebsiteTemplateSettings extends Pick<
  WebsiteSettingsRecord,
  'template' | 'color1' | CarriedSetting
> {
  readonly gridSize: NonNullable<WebsiteSettingsRecord['gridSize']>;
  readonly workSort: NonNullable<WebsiteSettingsRecord['workSort']>;
}

export type WebsiteTemplate = WebsiteTemplateSettings['template'];

export interface TemplateColorOption {
  readonly name: string;
  readonly color: string;
  readonly default?: boolean;
  /** Easier to tell from the others in a picker than the colour itself. */
  readonly swatchColor?: string;
}

export const TEMPLATE_PALETTE = {
  white: '#fff',
  black: '#000',
  offWhite: '#f8f4f0',
  offWhiteSwatch: '#e3d6c9',
  yellow: '#fffd52',
  pink: '#fa00ff',
  blue: '#00d1ff',
} as const;

export const DEFAULT_TEMPLATE_SETTINGS: WebsiteTemplateSettings = {
  template: 'bold',
  color1: TEMPLATE_PALETTE.white,
  gridSize: 'standard',
  workSort: 'top',
  workUploaderOnly: false,
  googleAnalyticsId: null,
  plausibleAnalyticsId: null,
  bookingLabel: null,
  logoUrl: null,
  showPelgraBranding: true,
};

const WHITE: TemplateColorOption = { name: 'White', color: TEMPLATE_PALETTE.white };
const BLACK: TemplateColorOption = { name: 'Black', color: TEMPLATE_PALETTE.black };
const OFF_WHITE: TemplateColorOption = {
  name: 'Off-White',
  color: TEMPLATE_PALETTE.offWhite,
  swatchColor: TEMPLATE_PALETTE.offWhiteSwatch,
};

export const TEMPLATE_COLORS: Readonly<Record<WebsiteTemplate, readonly TemplateColorOption[]>> = {
  minimalist: [{ ...WHITE, default: true }, BLACK, OFF_WHITE],
  bold: [
    WHITE,
    { ...BLACK, default: true },
    { name: 'Yellow', color: TEMPLATE_PALETTE.yellow },
    { name: 'Pink', color: TEMPLATE_PALETTE.pink },
    { name: 'Blue', color: TEMPLATE_PALETTE.blue },
  ],
  elegant: [WHITE, BLACK, { ...OFF_WHITE, default: true }],
  legacy: [{ ...WHITE, default: true }],
};

/** The template's default, unless it offers exactly this colour. */
export function getValidWebsiteTemplateColor(template: WebsiteTemplate, color: string | null): string {
  const options = TEMPLATE_COLORS[template];
  const chosen = options.find((option) => option.color === color) ?? options.find((option) => option.default);
  return chosen?.color ?? WHITE.color;
}

/** What the pages look like; before there are any, how they would begin. */
export function getWebsiteTemplateSettings(settings: WebsiteSettingsRecord | null): WebsiteTemplateSettings {
  if (!settings) return DEFAULT_TEMPLATE_SETTINGS;
  // The service may have templates that this app does not know yet.
  const isKnown = Object.hasOwn(TEMPLATE_COLORS, settings.template);
  const template = isKnown ? settings.template : DEFAULT_TEMPLATE_SETTINGS.template;
  return {
    template,
    color1: getValidWebsiteTemplateColor(template, settings.color1),
    gridSize: settings.gridSize || DEFAULT_TEMPLATE_SETTINGS.gridSize,
    workSort: settings.workSort || DEFAULT_TEMPLATE_SETTINGS.workSort,
    workUploaderOnly: settings.workUploaderOnly,
    googleAnalyticsId: settings.googleAnalyticsId,
    plausibleAnalyticsId: settings.plausibleAnalyticsId,
    bookingLabel: settings.bookingLabel,
    logoUrl: settings.logoUrl,
    showPelgraBranding: settings.showPelgraBranding,
  };
}
