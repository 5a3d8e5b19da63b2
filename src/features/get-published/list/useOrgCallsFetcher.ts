import { apiPath } from '@/core/api/apiPath';
import { useCallForWorkListFetcher } from '@/features/calls/useCallForWorkListFetcher';

interface OrgCallsOptions {
  readonly slug: string;
  readonly refreshKey?: string | null;
}

const getPath = (slug: string) => apiPath`/v2/profiles/${slug}/submission-categories`;

/** The calls of one publisher. */
export function useOrgCallsFetcher({ slug, refreshKey }: OrgCallsOptions) {
  return useCallForWorkListFetcher({
    collectionId: 'org',
    owner: slug,
    path: getPath(slug),
    params: { limit: 20 },
    refreshKey,
  });
}
