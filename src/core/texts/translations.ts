import { restartApp } from '@/core/start/restartApp';
import { getValue, setValue } from '@/core/storage/storage';
import { getLocales } from '@/platform/device';

import { ucFirst } from './strings';
import { findText, getAllTexts, type TextEntry, type TextKey } from './texts';

export type { TextKey };
export type TextValues = { readonly [name: string]: string | number | boolean | null | undefined };

/** The languages that the member can choose, with their names. */
export const availableLocales = { en: 'English', pg: 'Pig Latin' } as const;

/** The language in use. It changes only while the app starts. */
export let currentLocale: string = getValidLocale(getLocale());

const LOCALE_STORAGE_KEY = 'selectedLocale';
let pigLatin: Map<string, TextEntry> | undefined;

/** The text of a key in the member's language, its {{placeholders}} filled from `values`. */
export function t(key: TextKey, values?: TextValues): string {
  const entry = currentLocale === 'pg' ? getPigLatinEntry(key) : findText(key);
  if (entry === undefined) return key;

  const text = typeof entry === 'string' ? entry : values?.count === 1 ? entry.one : entry.other;
  return values ? fillPlaceholders(text, values) : text;
}

export function fillPlaceholders(text: string, values: TextValues): string {
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name]) : placeholder,
  );
}

/** Tells whether a data value (a genre, a title …) has a text of its own. */
export function isTextKey(value: unknown): value is TextKey {
  return typeof value === 'string' && findText(value) !== undefined;
}

/** Settles the language: the one that the member chose, or the device's. */
export async function initializeLocale(): Promise<void> {
  const chosen = await getValue(LOCALE_STORAGE_KEY).catch(() => null);
  currentLocale = typeof chosen === 'string' && chosen !== '' ? chosen : getValidLocale(getLocale());
}

/** Stores the member's choice; the restarted app speaks it. */
export async function resetLocale(code: keyof typeof availableLocales): Promise<void> {
  await setValue(LOCALE_STORAGE_KEY, code).catch(() => undefined);
  await restartApp();
}

export function getLocale(): string | undefined {
  return getLocales()[0]?.languageCode ?? undefined;
}

export function getValidLocale(code: unknown): keyof typeof availableLocales {
  const language = typeof code === 'string' ? code.split('-')[0]! : '';
  return Object.hasOwn(availableLocales, language) ? (language as keyof typeof availableLocales) : 'en';
}

export function translatePigLatin(word: string): string {
  const vowel = word.search(/[aeiou]/);
  if (vowel === 0) return `${word}way`;
  if (vowel < 0) return `${word}ay`;

  const head = word.slice(0, vowel);
  const rest = word.slice(vowel);
  const isLowerCase = head.charAt(0) !== head.charAt(0).toUpperCase();
  return `${isLowerCase ? rest : ucFirst(rest)}${head.toLowerCase()}ay`;
}

function getPigLatinEntry(key: string): TextEntry | undefined {
  pigLatin ??= new Map(
    Object.entries<TextEntry>(getAllTexts()).map(([name, entry]) => [
      name,
      typeof entry === 'string' ? entry.split(' ').map(translatePigLatin).join(' ') : entry,
    ]),
  );
  return pigLatin.get(key);
}
