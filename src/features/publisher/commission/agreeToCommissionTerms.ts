import type { ApiClient } from '@/core/api/ApiClient';

/** Takes an organisation into the commission program. */
export async function agreeToCommissionTerms(
  apiClient: ApiClient,
  { orgSlug }: { readonly orgSlug: string },
) {
  await apiClient.post('/v2/publisher/subscription-commission-terms-agreed', { orgSlug });
}
