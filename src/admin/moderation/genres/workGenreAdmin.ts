import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';
import type { ContentCategory } from '@/domain/works/contentCategory';

declare module '@/core/store/storeState' {
  interface StoreState {
    /** The genres of works as staff see them. */
    readonly workContentCategoriesBySlug?: KeyedRecord<readonly ContentCategoryAdmin[]> | null;
  }
}

/** One genre on one work. */
export interface ContentCategoryAdmin {
  readonly contentCategory: ContentCategory & { readonly id: number };
  readonly workContentCategory: {
    readonly isPrimary: boolean;
    readonly weight: number | null;
    readonly boost: number | null;
    /** The feed of this genre leaves the work out. */
    readonly muted: boolean;
    readonly dateMuted: number | null;
    readonly showDate: number | null;
    readonly dateCreated: number | null;
    /** Who gave the work this genre. */
    readonly createdBy: number | null;
    readonly dateDeleted: number | null;
  };
}

interface WorkSlug {
  readonly slug: string;
}

export function fetchWorkGenres(apiClient: ApiClient, { slug }: WorkSlug) {
  const path = apiPath`/v2/admin/works/${slug}/content-categories`;
  return apiClient.getRequiredRecords<ContentCategoryAdmin>(path, 'contentCategoryAdmin');
}

export async function addGenreToWork(
  apiClient: ApiClient,
  { slug, genre }: WorkSlug & { readonly genre: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/content-categories/add`, { slug: genre });
}

export async function removeGenreFromWork(
  apiClient: ApiClient,
  { slug, genreId }: WorkSlug & { readonly genreId: number },
): Promise<void> {
  await apiClient.delete(apiPath`/v2/works/${slug}/content-categories/${genreId}`);
}

interface GenreMute {
  readonly genre: string;
  readonly muted: boolean;
}

export async function setGenreMuted(apiClient: ApiClient, { slug, genre, muted }: WorkSlug & GenreMute) {
  await apiClient.post(apiPath`/v2/works/${slug}/content-categories/${genre}/set-mute-status`, { muted });
}

export function addWorkGenresToStoreState(
  { workContentCategoriesBySlug }: StoreState,
  slug: string,
  genres: readonly ContentCategoryAdmin[],
): Partial<StoreState> {
  return { workContentCategoriesBySlug: { ...workContentCategoriesBySlug, [slug]: genres } };
}

export function muteGenreInStoreState(state: StoreState, slug: string, { genre, muted }: GenreMute) {
  const genres = getOwn(state.workContentCategoriesBySlug, slug);
  if (!genres) return null;
  const changed = genres.map((one) =>
    one.contentCategory.slug === genre
      ? { ...one, workContentCategory: { ...one.workContentCategory, muted } }
      : one,
  );
  return addWorkGenresToStoreState(state, slug, changed);
}
