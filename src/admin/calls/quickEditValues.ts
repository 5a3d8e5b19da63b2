import { readTypedNumber } from '@/core/texts/strings';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

/** What the form holds: texts where somebody typed, the call's own values elsewhere. */
export interface QuickEditForm {
  readonly boost?: number | string | null;
  readonly ownerBoost?: number | string | null;
  readonly adminTags?: string | null;
  readonly adminCaption?: string | null;
  readonly title?: string | null;
  readonly medium?: string | null;
  readonly genres?: readonly string[] | null;
  readonly themeType?: string | null;
}

export function getQuickEditForm(call: SubmissionCategory): QuickEditForm {
  return {
    boost: call.boost,
    ownerBoost: call.ownerBoost,
    adminTags: call.adminTags?.join(', ') || null,
    adminCaption: call.adminCaption,
    title: call.title,
    medium: call.medium,
    genres: call.genres ?? [],
    themeType: call.themeType,
  };
}

/** The values as the service takes them. */
export function readQuickEditForm(form: QuickEditForm) {
  return {
    ...form,
    boost: readBoost(form.boost),
    ownerBoost: readBoost(form.ownerBoost),
    genres: form.genres?.join(', ') || null,
    themeType: form.themeType ?? '',
  };
}

/** The fields that can't be saved as they are; null when all can. */
export function getQuickEditErrors({
  title,
  genres,
  boost,
  ownerBoost,
}: ReturnType<typeof readQuickEditForm>): Record<string, true> | null {
  const errors = {
    ...(!title && { title: true as const }),
    ...(!genres && { genres: true as const }),
    ...(Number.isNaN(boost) && { boost: true as const }),
    ...(!ownerBoost && { ownerBoost: true as const }), // a magazine without any would be gone from all lists
  };
  return Object.keys(errors).length > 0 ? errors : null;
}

/** Nothing counts as 1, and so does the 0 of a call that was never boosted. A typed 0 is meant. */
function readBoost(value: QuickEditForm['boost']): number {
  return readTypedNumber(String(value || 1));
}
