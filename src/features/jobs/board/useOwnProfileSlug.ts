import { mayActFor } from '@/core/session/managedProfiles';
import { useSession } from '@/core/session/SessionProvider';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';

/**
 * For which profile the board shows jobs of their own; null for all of the member's. A link may name anybody: only our team
 * sees what is a stranger's.
 */
export function useOwnProfileSlug(): string | null {
  const slug = readText(useRouteParams().slug);
  const session = useSession();
  return slug && mayActFor(session, slug) ? slug : null;
}
