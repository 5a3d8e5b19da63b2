import { getOwn } from '@/core/store/keyedRecord';
import { TAG_ALIASES } from '@/domain/calls/tagAliases';

/** The genres that somebody typed, separated by commas or hash signs. */
export function parseCategoryTags(text: string | null | undefined): string[] {
  const tags = (text ?? '').split(/[,#]/).map((tag) => tag.trim().toLowerCase().replace(/\s+/g, '-'));
  return tags.filter(Boolean).map((tag) => getOwn(TAG_ALIASES, tag) ?? tag);
}
