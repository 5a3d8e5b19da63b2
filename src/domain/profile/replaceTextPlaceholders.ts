import type { Profile } from './profile';
import { getFirstName, getLastName } from './profileNames';

/** Fills in whom a text of our staff is for. */
export function replaceTextPlaceholders(
  { slug, fullName, businessName }: Pick<Profile, 'slug' | 'fullName' | 'businessName'>,
  text: string,
): string {
  const values = {
    slug,
    firstName: getFirstName(fullName),
    lastName: getLastName(fullName) ?? '',
    fullName,
    businessName: businessName ?? '',
  };
  return text.replace(
    /\{\{(slug|firstName|lastName|fullName|businessName)\}\}/g,
    (_, name: keyof typeof values) => values[name],
  );
}
