import { removeDiacritics } from '@/core/texts/removeDiacritics';
import { quoteRegExpPattern, toPlainDigits } from '@/core/texts/strings';
import { getUnaccentedName } from '@/domain/profile/buildProfileSearchResults';

import type { Contact } from '../contactList';

const WORD_START = '(?<![\\p{L}\\p{M}\\p{N}])';
const WORD_END = '(?![\\p{L}\\p{M}\\p{N}])';

const NUMBER = /^[\d\s+()./-]*\d[\d\s+()./-]*$/;

/** By name, first address or first number; the best matches first. */
export function searchContacts(contacts: readonly Contact[], text: string): Contact[] {
  const found = searchAsTyped(contacts, text);
  // Keyboards and other apps add a blank to a name.
  return found.length > 0 || text === text.trim() ? found : searchAsTyped(contacts, text.trim());
}

function searchAsTyped(contacts: readonly Contact[], text: string): Contact[] {
  const isNumber = NUMBER.test(toPlainDigits(text));
  const query = isNumber ? getDigits(text) : removeDiacritics(text);
  if (!query) return [...contacts];
  const pattern = quoteRegExpPattern(query);
  const [contains, begins, atWordStart, asWord] = [
    pattern,
    `^${pattern}`,
    WORD_START + pattern,
    WORD_START + pattern + WORD_END,
  ].map((source) => new RegExp(source, 'iu')) as [RegExp, RegExp, RegExp, RegExp];

  const found = contacts.flatMap((contact) => {
    const name = getUnaccentedName(contact.name);
    const number = contact.phoneNumbers[0] ?? '';
    const own = isNumber ? [toPlainDigits(name), getDigits(number)] : [name, number];
    const texts = [...own, contact.emails[0] ?? ''].filter(Boolean);
    if (!texts.some((one) => contains.test(one))) return [];
    const fits = (wanted: RegExp) => texts.some((one) => wanted.test(one));
    const score =
      (text === name ? 15 : 0) +
      (fits(begins) ? 10 : 0) +
      (fits(asWord) ? 7 : 0) +
      (fits(atWordStart) ? 5 : 0);
    return { contact, score };
  });
  return found.sort((a, b) => b.score - a.score).map(({ contact }) => contact);
}

/** People write numbers with blanks and brackets, and at home with a 0 in the place of the country. */
const getDigits = (text: string) =>
  toPlainDigits(text)
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '');
