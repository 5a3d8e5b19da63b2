import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { getProfileThing } from '@/core/session/profileThing';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';

import { inspectProfile } from './adminModeProfileApi';

export interface InspectionOptions {
  /** Also looks for other profiles of the same person. */
  readonly fetchDupes: boolean;
}

/** What staff see of a profile. Nobody else asks for it. */
export function useAdminModeProfileInfoDetailFetcher(
  { slug, profileType }: Pick<Profile, 'slug' | 'profileType'>,
  { fetchDupes }: InspectionOptions,
) {
  const enabled = isStaffAdmin(useLoggedInSession());
  const { req, refresh } = useFetcher(
    inspect,
    { slug, profileType, fetchDupes },
    {
      enabled,
      about: getProfileThing(slug),
    },
  );
  // While another profile loads, what is known of the last one must not pass for it.
  const adminInfo = req.data?.slug === slug ? req.data.info : null;
  return { adminInfo, loading: req.loading, error: req.error, refresh };
}

async function inspect(apiClient: ApiClient, params: Parameters<typeof inspectProfile>[1]) {
  return { slug: params.slug, info: await inspectProfile(apiClient, params) };
}
