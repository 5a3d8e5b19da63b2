import { getSelectableProfiles } from '@/core/session/managedProfiles';
import { useSession } from '@/core/session/SessionProvider';
import { useRouteParams } from '@/navigation/useRouteParams';

/** For which of the member's profiles the board shows their own things; null for all. A link may name anybody. */
export function useOwnProfileSlug(): string | null {
  const params = useRouteParams();
  const own = getSelectableProfiles(useSession()).find(({ slug }) => slug === params.slug);
  return own?.slug ?? null;
}
