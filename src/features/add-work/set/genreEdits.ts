import type { ApiClient } from '@/core/api/ApiClient';
import type { Work } from '@/domain/works/work';
import { fetchWork, updateWork } from '@/domain/works/workApi';
import { getWorkGenres } from '@/domain/works/workGenres';

type Genres = Pick<Work, 'tags' | 'primaryCategory'>;

/** What a member chose anew of a photo's genres and keywords: the rest may be somebody else's choice by now. */
interface GenreEdit {
  readonly slugs: Set<string>;
  readonly isPrimaryNew: boolean;
  /** The photo had none: what the service guesses meanwhile gives way. */
  readonly isFirst: boolean;
}

/** Those that are not stored yet, by the name of the edit. */
const genreEdits = new Map<string, GenreEdit>();

export function noteGenreEdit(edit: string, before: Genres, after: Genres) {
  const [old, chosen] = [getWorkGenres(before), getWorkGenres(after)];
  const { slugs, isPrimaryNew, isFirst } = genreEdits.get(edit) ?? {
    slugs: new Set(),
    isPrimaryNew: false,
    isFirst: old.length === 0,
  };
  for (const slug of old) if (!chosen.includes(slug)) slugs.add(slug);
  for (const slug of chosen) if (!old.includes(slug)) slugs.add(slug);
  const isNew = isPrimaryNew || before.primaryCategory !== after.primaryCategory;
  genreEdits.set(edit, { slugs, isPrimaryNew: isNew, isFirst });
}

export const dropGenreEdit = (edit: string) => genreEdits.delete(edit);

export async function saveGenres(
  apiClient: ApiClient,
  edit: string,
  { slug, tags, primaryCategory }: Genres & Pick<Work, 'slug'>,
): Promise<void> {
  const { slugs, isPrimaryNew, isFirst } = genreEdits.get(edit)!;
  if (isFirst) {
    await updateWork(apiClient, { slug, tags, primaryCategory });
    return;
  }
  const { tags: stored } = await fetchWork(apiClient, { slug, includeLocked: true });
  const own = tags.filter((tag) => slugs.has(tag) || stored.includes(tag));
  const others = stored.filter((tag) => !slugs.has(tag) && !own.includes(tag));
  await updateWork(apiClient, { slug, tags: [...own, ...others], ...(isPrimaryNew && { primaryCategory }) });
}
