import { useFetcher } from '@/core/requests/useFetcher';

import { fetchPublication, PUBLICATIONS, type PublicationSlugs } from './publicationApi';

/** One publication; what was loaded stays while it loads again. */
export function usePublicationFetcher({ orgSlug, pubSlug }: PublicationSlugs) {
  const { req, refresh } = useFetcher(fetchPublication, { orgSlug, pubSlug }, { about: PUBLICATIONS });
  return { ...req, refresh };
}
