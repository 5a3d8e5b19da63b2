import { useEffectEvent, useLayoutEffect } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useLatestRun } from '@/core/requests/useLatestRun';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileDetail } from '@/domain/profile/profileApi';

export interface SelectedProfileOptions {
  readonly defaultProfile?: Profile | null;
  /** Loads the profile that is chosen from the start. */
  readonly defaultSlug?: string | null;
  /** Only staff may ask for a profile by its id. */
  readonly defaultId?: number | null;
  readonly onLoaded?: (profile: Profile) => void;
}

/** For staff. */
export function fetchAdminProfileById(
  apiClient: ApiClient,
  { id }: { readonly id: number },
): Promise<Profile> {
  return apiClient.getRequiredRecord<Profile>(apiPath`/v2/admin/profiles/by-id/${id}`, 'profile');
}

/** The one profile that is chosen, with the request for the one that was given by its slug or id. */
export function useSelectedProfile(options: SelectedProfileOptions) {
  const { defaultProfile = null, defaultId = null, onLoaded } = options;
  const slug = options.defaultSlug?.trim() || null;
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<Profile>(defaultProfile);
  const begin = useLatestRun();
  const tellLoaded = useEffectEvent((profile: Profile) => onLoaded?.(profile));

  // Before the first picture: it shows that somebody is on their way.
  useLayoutEffect(() => {
    if (!slug && !defaultId) return undefined;
    const isLatest = begin();
    actions.start();
    (slug
      ? fetchProfileDetail({ apiClient, slug })
      : fetchAdminProfileById(apiClient, { id: defaultId! })
    ).then(
      (profile) => {
        if (!isLatest()) return;
        actions.success(profile);
        tellLoaded(profile);
      },
      (error: unknown) => {
        if (isLatest()) actions.fail(normalizeError(error));
      },
    );
    return () => {
      if (!isLatest()) return;
      begin();
      actions.success(); // nobody is on their way any more
    };
  }, [apiClient, actions, begin, slug, defaultId]);

  const select = (profile: Profile | null) => {
    begin(); // the choice stands, whatever is still on its way
    actions.success(profile);
  };
  return { req, select };
}
