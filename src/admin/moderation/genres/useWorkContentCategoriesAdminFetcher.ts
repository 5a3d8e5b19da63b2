import { readSettled } from '@/core/requests/changes';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';

import { addWorkGenresToStoreState, fetchWorkGenres } from './workGenreAdmin';

/** The genres of a work as staff see them: what the store has at once, then fresh ones. */
export function useWorkContentCategoriesAdminFetcher({ slug }: { readonly slug: string }) {
  const { refresh, ...req } = useStoredFetcher({
    subject: slug,
    read: (state) => getOwn(state.workContentCategoriesBySlug, slug),
    async load(apiClient) {
      const genres = await readSettled(`work-genres/${slug}`, () => fetchWorkGenres(apiClient, { slug }));
      return (state) => addWorkGenresToStoreState(state, slug, genres);
    },
  });
  return { req, refresh };
}
