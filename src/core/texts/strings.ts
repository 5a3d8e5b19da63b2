import { randomBytes } from '@/platform/random';

import { removeDiacritics } from './removeDiacritics';

const COUNT_UNITS = [
  { size: 1_000_000_000, suffix: 'B' },
  { size: 1_000_000, suffix: 'M' },
  { size: 1000, suffix: 'k' },
];

/** A count for badges and stat lines: 950, 1.2k, 34.5M. `cleaner` leaves out the decimals. */
export function formatCount(count: number, { cleaner = false }: { cleaner?: boolean } = {}): string {
  const unit = COUNT_UNITS.find(({ size }) => count >= size);
  if (!unit) return String(cleaner ? Math.round(count) : Math.round(count * 10) / 10);

  const tenths = Math.floor(count / (unit.size / 10)); // down: nobody is told more followers than there are
  return `${cleaner || tenths >= 1000 ? Math.floor(tenths / 10) : tenths / 10}${unit.suffix}`;
}

/** A whole number with its thousands grouped, the same in every language. */
export function formatNumber(value: number): string {
  return String(value).replace(/\B(?=(\d{3})+$)/g, ',');
}

/**
 * A typed number in the digits that code reads: Arabic and Persian keyboards have digits and separators of their own. What
 * comes out of an `Input` for numbers has been through it.
 */
export function toPlainDigits(text: string): string {
  return text
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replace(/\u066b/g, '.')
    .replace(/\u060c/g, ',')
    .replace(/\u066c/g, ''); // groups thousands, and nothing else
}

/** A number as somebody typed it, not a number if there is none. Many keyboards have a comma in place of the point. */
export function readTypedNumber(text: string): number {
  return parseFloat(toPlainDigits(text).trim().replace(',', '.'));
}

/** "free trial" and "FREE TRIAL" both give "Free Trial". */
export function toTitleCase(text: string): string {
  return text.replace(/([\p{L}\p{N}'’])([\p{L}\p{M}\p{N}'’]*)/gu, (_, first: string, others: string) => {
    return first.toUpperCase() + others.toLowerCase();
  });
}

/** Starts every word with a capital and leaves the other letters alone. */
export function titleCase(text: string): string {
  return text.split(' ').map(ucFirst).join(' ');
}

export function ucFirst(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function camelCaseToTitleCase(text: string): string {
  return titleCase(splitBeforeCapitals(text));
}

export function snakeCaseToTitleCase(text: string): string {
  return titleCase(snakeCaseToSpaceCase(text));
}

export function snakeCaseToSpaceCase(text: string): string {
  return text.split('_').filter(Boolean).join(' ');
}

export function titleCaseToSpaceCase(text: string): string {
  return splitBeforeCapitals(text);
}

/** "Added by admin" gives "addedByAdmin", and that stays as it is. */
export function toCamelCase(text: string): string {
  const [first = '', ...others] = text.trim().split(/\s+/);
  if (others.length === 0) return first.charAt(0).toLowerCase() + first.slice(1);
  return first.toLowerCase() + others.map((word) => ucFirst(word.toLowerCase())).join('');
}

/** A name as it stands in an address: "Zoë Łøß" is "zoe-loss". */
export function slugFrom(text: string): string {
  return removeDiacritics(text)
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '-')
    .replace(/^-|-$/g, '');
}

export function isValidEmail(text: string): boolean {
  return /^[^\s@,;:<>()[\]"\\]+@[\p{L}\p{N}-]+(\.[\p{L}\p{N}-]+)*\.[\p{L}\p{N}-]{2,}$/u.test(text);
}

const SLUG_CHARACTERS = 'abcdefghijklmnopqrstuvwxyz0123456789';

/** A new text that cannot be guessed; it serves as the token of an invite. */
export function generateRandomSlug(): string {
  // 28 characters out of 36 hold 144 bits. Bytes from 252 up would favour the first characters.
  let slug = '';
  while (slug.length < 28) {
    for (const byte of randomBytes(32)) {
      if (byte < 252 && slug.length < 28) slug += SLUG_CHARACTERS.charAt(byte % SLUG_CHARACTERS.length);
    }
  }
  return slug;
}

/** Makes a text match itself within a regular expression. */
export function quoteRegExpPattern(text: string): string {
  return text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
}

export function matchAll(text: string, pattern: RegExp): RegExpMatchArray[] {
  return Array.from(text.matchAll(pattern));
}

const HALF_CHARACTERS = /[\ud800-\udfff]/gu;

/** For a place in a query. A text that was cut may end in the middle of an emoji, which no address can hold. */
export function encodeQueryText(text: string | number | boolean): string {
  return encodeURIComponent(String(text).replace(HALF_CHARACTERS, ''));
}

/** An address with its query; entries without a value are left out. */
export function formatUrl(
  base: string,
  query: { readonly [name: string]: string | number | boolean | null | undefined },
): string {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value == null ? [] : [`${encodeQueryText(name)}=${encodeQueryText(value)}`],
  );
  return pairs.length > 0 ? `${base}?${pairs.join('&')}` : base;
}

/** Without blanks at the ends and double ones between: pasted names and numbers often have them. */
export const tidyBlanks = (text: string): string => text.trim().replace(/\s+/g, ' ');

/** North American numbers in their usual form; all others as the member wrote them. */
export function formatPhone(phone: string): string {
  const text = tidyBlanks(toPlainDigits(phone));
  const [, country, area, exchange, line] =
    /^(\+?1)?([2-9]\d{2})(\d{3})(\d{4})$/.exec(text.replace(/[\s().-]/g, '')) ?? [];
  return area ? `${country ? '+1 ' : ''}(${area}) ${exchange}-${line}` : text;
}

/** "JPG, PNG or TIFF" */
export function joinWith(items: readonly string[], word: string): string {
  return items.length < 2
    ? (items[0] ?? '')
    : `${items.slice(0, -1).join(', ')} ${word} ${items[items.length - 1]}`;
}

function splitBeforeCapitals(text: string): string {
  return text.replace(/(?!^)(?=\p{Lu})/gu, ' ');
}
