import { useFetcher } from '@/core/requests/useFetcher';

import { fetchEditorials, PUBLICATIONS, type PublicationSlugs } from '../publicationApi';

interface EditorialListParams extends PublicationSlugs {
  /** Leaves out what only the magazine sees. */
  readonly publicOnly: boolean;
}

export function usePublicationEditorialFetcher({ orgSlug, pubSlug, publicOnly }: EditorialListParams) {
  const { req, refresh } = useFetcher(
    fetchEditorials,
    { orgSlug, pubSlug, publicOnly },
    { about: PUBLICATIONS },
  );
  return { req, refresh };
}
