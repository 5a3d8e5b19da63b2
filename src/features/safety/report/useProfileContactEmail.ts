import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { fetchProfileAccount } from '@/domain/profile/profileApi';

/** Where a member gets answers from support. */
export function useProfileContactEmail(slug: string | null) {
  const { req } = useFetcher(fetchContactEmail, { slug });
  return { email: req.data, loading: req.loading, error: req.error };
}

export async function fetchContactEmail(
  apiClient: ApiClient,
  { slug }: { readonly slug: string | null },
): Promise<string | null> {
  if (!slug) return null;
  const { account } = await fetchProfileAccount(apiClient, { slug });
  return account?.email ?? null;
}
