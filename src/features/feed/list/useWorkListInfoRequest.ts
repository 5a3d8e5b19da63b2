import { isUnanswered } from '@/core/api/ApiError';
import { apiPath } from '@/core/api/apiPath';
import { InvariantError } from '@/core/errors';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { getSpecialListInfo, type WorkListInfo } from '@/features/photos/sources/listWorkCollection';
import { useCatchUp } from '@/ui/loading/useCatchUp';

interface WorkListInfoRequest {
  readonly data: WorkListInfo | null;
  readonly error: Error | null;
  readonly loading: boolean;
}

/** What a list is called and who chose its works. The service's own lists are known at once. */
export function useWorkListInfoRequest(
  listId: string | null,
  profileSlug: string | null,
): WorkListInfoRequest {
  const session = useSession();
  const ownProfile = isLoggedIn(session) && session.profile.slug === profileSlug ? session.profile : null;
  const special = getSpecialListInfo(listId);
  const isKnown = special && profileSlug === special.curator.slug;
  const profile = useProfileDetailFetcher(isKnown ? null : profileSlug, ownProfile, {
    revalidate: false,
    updateViewerSession: false,
  });
  useCatchUp(() => void profile.refresh(), isUnanswered(profile.error));

  const data = special ?? (listId === 'loved' && profile.data ? getLovedListInfo(profile.data) : null);
  return {
    data,
    error: (special ? null : getListError(listId, profileSlug)) ?? profile.error,
    loading: profile.loading,
  };
}

function getListError(listId: string | null, profileSlug: string | null): Error | null {
  if (listId !== 'loved') return new Error(`List not found: ${listId ?? 'N/A'}`);
  return profileSlug ? null : new InvariantError('Missing profile slug');
}

function getLovedListInfo(profile: Profile): WorkListInfo {
  const name = getCleanName(profile.fullName, profile.defaultSpecialtyName);
  return {
    id: 'loved',
    title: name,
    description: t('lovedListDescription', { name }),
    path: apiPath`/v2/profiles/${profile.slug}/loved-works`,
    params: null,
    curator: profile,
  };
}
