// What a screen was opened with comes as text from a link, and as it is from within the app. These read both alike, and
// give null for what isn't there or makes no sense.

export function readText(value: unknown): string | null {
  return typeof value === 'string' || typeof value === 'number' ? String(value) || null : null;
}

/** 0 is a number; where it stands for nothing, as in an id, write `readNumber(id) || null`. */
export function readNumber(value: unknown): number | null {
  const text = readText(value)?.trim();
  const number = text ? Number(text) : NaN;
  return Number.isFinite(number) ? number : null;
}

/** Only "true" and "false" are answers: "1" opens no sheet. */
export function readFlag(value: unknown): boolean | null {
  const text = String(value as boolean | string);
  return text === 'true' || (text === 'false' ? false : null);
}

/** For filters, which take "1" for yes as well, and any other word for no. */
export function readYesNo(value: unknown): boolean | null {
  if (typeof value === 'boolean') return value;
  return value ? ['true', '1'].includes(String(value as string)) : null;
}

/** For links that others write: they ask for something by naming it, and only "false" takes it back. */
export function isAsked(value: unknown): boolean {
  return Boolean(value) && value !== 'false';
}
