import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { fetchProfileAccount } from '@/domain/profile/profileApi';

/** The session of a profile that the member acts for. A refusal ends in the error boundary around the caller. */
export function useFetchProfileSession(slug: string | null): LoggedInSession | null {
  const { req } = useFetcher(fetchProfileAccount, { slug: slug ?? '' }, { enabled: Boolean(slug) });
  if (req.error) throw req.error;
  return req.data;
}
