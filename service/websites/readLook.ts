import { getValidWebsiteTemplateColor } from '@/domain/websites/websiteTemplateSettings';

import type { WebsiteLook } from './websites';

const TEMPLATES = ['minimalist', 'bold', 'elegant', 'legacy'] as const;
const GRID_SIZES = ['compact', 'standard', 'jumbo'] as const;
const WORK_SORTS = ['hot', 'new', 'top', 'custom'] as const;
const BOOKING_LABELS = ['hireMe', 'contactMe', 'sayHi'] as const;

type Fields = Readonly<Record<string, unknown>>;

/** The look that was sent; what makes no sense in it stays as it was. */
export function readLook(sent: Fields, before: WebsiteLook): WebsiteLook {
  const template = choose(TEMPLATES, sent.template) ?? before.template;
  const color = typeof sent.color1 === 'string' ? sent.color1 : before.color1;
  const readFlag = (value: unknown, otherwise: boolean) => (typeof value === 'boolean' ? value : otherwise);
  return {
    ...before,
    template,
    color1: getValidWebsiteTemplateColor(template, color),
    gridSize: choose(GRID_SIZES, sent.gridSize) ?? before.gridSize,
    workSort: choose(WORK_SORTS, sent.workSort) ?? before.workSort,
    bookingLabel: choose(BOOKING_LABELS, sent.bookingLabel) ?? null,
    workUploaderOnly: readFlag(sent.workUploaderOnly, before.workUploaderOnly ?? false),
    showPelgraBranding: readFlag(sent.showPelgraBranding, before.showPelgraBranding),
  };
}

const choose = <T extends string>(choices: readonly T[], value: unknown) =>
  choices.find((choice) => choice === value);
