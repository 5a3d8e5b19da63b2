import type { ApiClient } from '@/core/api/ApiClient';
import { applyTypedListChanges } from '@/core/requests/applyListChanges';
import type { Profile } from '@/domain/profile/profile';
import { decideOnProfile } from '@/domain/profile/profileModerationApi';
import { fetchProfileAdminInfo } from '@/domain/profile/staffProfileApi';

import type { AdminFormValues } from './adminFormValues';

interface AdminEdit<Values> {
  /** As last loaded. */
  readonly profile: Profile;
  readonly values: Partial<Values>;
  readonly knownTags: AdminFormValues['adminTags'];
}

/** What staff changed, beside what colleagues did meanwhile: their tags stay, and so does their decision until it was seen. */
export async function layOverStored<Values extends AdminFormValues>(
  apiClient: ApiClient,
  { profile, values, knownTags }: AdminEdit<Values>,
): Promise<Partial<Values>> {
  const { securityLevel, adminTags } = values;
  if (securityLevel !== undefined)
    await decideOnProfile(apiClient, profile, Number(securityLevel), async () => {});
  if (adminTags === undefined) return values;

  const stored = await fetchProfileAdminInfo(apiClient, profile);
  return { ...values, adminTags: applyTypedListChanges(stored.adminTags, knownTags, adminTags) };
}
