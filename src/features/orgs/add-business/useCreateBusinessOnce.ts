import { useRef } from 'react';

import { ApiError, isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import type { TempAddBusinessData } from '@/features/onboarding/business/tempAddBusinessData';
import type { Profile } from '@/features/profile/profile';

import { createNewBusinessProfile } from './addBusinessApi';

/** Creates the member's organisation, and never a second one because an answer got lost. */
export function useCreateBusinessOnce(session: LoggedInSession) {
  const apiClient = useApiClient();
  const { refreshSession } = useSessionContext();
  /** Whom the member spoke for before a try whose answer got lost. */
  const earlierRef = useRef<readonly Profile[] | null>(null);

  async function findAdded(earlier: readonly Profile[], fullName: string | null) {
    const latest = await refreshSession();
    if (!latest) throw new ApiError(undefined, undefined, { url: '' });
    const isNew = ({ slug }: Profile) => earlier.every((org) => org.slug !== slug);
    return getManagedProfiles(latest).find((org) => org.fullName === fullName && isNew(org));
  }

  return async function createOnce(info: TempAddBusinessData): Promise<Profile> {
    const earlier = earlierRef.current ?? getManagedProfiles(session);
    const added = earlierRef.current && (await findAdded(earlier, info.fullName));
    if (added) return added;
    try {
      return await createNewBusinessProfile(apiClient, { ownerSlug: session.profile.slug, info });
    } catch (error) {
      if (isUnanswered(error)) earlierRef.current = earlier;
      throw error;
    }
  };
}

function getManagedProfiles(session: Session): Profile[] {
  const reps = isLoggedIn(session) ? session.detail.managedReps : null;
  return (reps ?? []).map(({ managedProfile }) => managedProfile);
}
