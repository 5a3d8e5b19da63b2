import { useFetcher } from '@/core/requests/useFetcher';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileBestCollaborators } from '@/features/people/collaborations/useProfileBestCollaborators';

import { useAdminModeProfileInfoDetailFetcher } from '../profiles/info/useAdminModeProfileInfoDetailFetcher';

const COLLABORATOR_LIMIT = 100;

/** What a comparison needs to know of one of its profiles. */
export function useMergeSide(profile: Profile) {
  const { slug } = profile;
  const { adminInfo, error } = useAdminModeProfileInfoDetailFetcher(profile, { fetchDupes: false });
  const { req } = useFetcher(fetchProfileBestCollaborators, {
    slug,
    limit: COLLABORATOR_LIMIT,
    deboostSensitive: true,
  });
  return { adminInfo, collabs: req.data, error };
}
