import { removeDiacritics } from '@/core/texts/removeDiacritics';

/** “The Long Evening” is "the-long-evening". */
export const writeSlug = (title: string) =>
  removeDiacritics(title.normalize('NFKC'))
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The next one of that name is "the-long-evening-2". */
export function findFreeSlug(title: string, isTaken: (slug: string) => boolean): string {
  const name = writeSlug(title) || 'untitled';
  let slug = name;
  for (let count = 2; isTaken(slug); count += 1) slug = `${name}-${count}`;
  return slug;
}
