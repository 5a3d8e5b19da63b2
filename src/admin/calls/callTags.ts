import { TAG_ALIASES } from '@/domain/calls/tagAliases';

/** The tags that calls are found by, with what each says about a call. */
export const TAG_TYPES = {
  free: 'price',
  paid: 'price',
  print: 'medium',
  digital: 'medium',
  web: 'medium',
  social: 'medium',
  online: 'medium',
  'open-theme': 'themeType',
  themed: 'themeType',
  pro: 'account',
  elite: 'account',
  inPelgra: 'platform',
  notInPelgra: 'platform',
  fashion: 'genre',
  beauty: 'genre',
  'fine-art': 'genre',
  men: 'genre',
  fitness: 'genre',
  photojournalism: 'genre',
  erotic: 'genre',
  glamour: 'genre',
  fantasy: 'genre',
  portrait: 'genre',
  commercial: 'genre',
  travel: 'genre',
  wedding: 'genre',
  nature: 'genre',
  hair: 'genre',
} as const;

export function getUnknownCategoryTags(tags: readonly string[]): string[] {
  return tags.filter((tag) => !Object.hasOwn(TAG_TYPES, tag) && !Object.hasOwn(TAG_ALIASES, tag));
}
