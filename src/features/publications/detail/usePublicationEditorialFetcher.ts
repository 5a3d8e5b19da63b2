import { useFetcher } from '@/core/requests/useFetcher';

import { fetchEditorials, type PublicationSlugs } from '../publicationApi';

interface EditorialListParams extends PublicationSlugs {
  /** Leaves out what only the magazine sees. */
  readonly publicOnly: boolean;
}

export function usePublicationEditorialFetcher({ orgSlug, pubSlug, publicOnly }: EditorialListParams) {
  const { req, refresh } = useFetcher(fetchEditorials, { orgSlug, pubSlug, publicOnly });
  return { req, refresh };
}
