import { useFetcher } from '@/core/requests/useFetcher';
import type { Profile } from '@/domain/profile/profile';

import { fetchPublicWorksToAdd, type PublicWorksToAdd } from './publicWorkApi';

const NOTHING: PublicWorksToAdd = { count: 0, works: [] };

/** What an organisation may take over of its rep; null until that is known. People have nobody to take it from. */
export function usePublicWorksToAdd({
  org,
  creativeSlug,
}: {
  readonly org: Pick<Profile, 'slug'> | null;
  readonly creativeSlug: string;
}): PublicWorksToAdd | null {
  const { req } = useFetcher(
    fetchPublicWorksToAdd,
    { orgSlug: org?.slug ?? '', creativeSlug },
    { enabled: org !== null },
  );
  return org && !req.error ? req.data : NOTHING;
}
