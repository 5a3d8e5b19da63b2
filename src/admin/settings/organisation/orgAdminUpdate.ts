import type { ApiClient } from '@/core/api/ApiClient';
import type { LoggedInSession } from '@/core/session/session';
import { dollarsToCents, formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import type { Profile, ProfileAdminInfo, ProfileSlug } from '@/domain/profile/profile';
import {
  type AdminOrgSettings,
  fetchAdminOrgSettings,
  updateAdminOrgSettings,
  updateProfileAdminInfo,
} from '@/domain/profile/staffProfileApi';

import { type AdminFormValues, getAdminFormValues, readAdminFormValues } from '../adminFormValues';

interface OrgAdminForm extends AdminFormValues, Pick<Profile, 'acceptsSubmissions' | 'pelgraExclusive'> {
  /** As dollars: "$12.05". */
  readonly accountBalance: string | null;
}

export function getDefaultValues(
  session: LoggedInSession,
  adminInfo: ProfileAdminInfo,
  { accountBalance }: AdminOrgSettings,
): OrgAdminForm {
  const { acceptsSubmissions, pelgraExclusive } = session.profile;
  return {
    ...getAdminFormValues(session, adminInfo),
    acceptsSubmissions,
    pelgraExclusive,
    accountBalance: accountBalance ? formatCurrencyAmount(accountBalance, USD_SYMBOL) : null,
  };
}

/** Saves what was changed of the profile, and then of its books, which may have a new address by then. */
export async function combinedUpdate(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: Partial<OrgAdminForm> },
): Promise<void> {
  const { accountBalance, ...others } = values;
  const profile = readAdminFormValues(others, slug);
  await updateProfileAdminInfo(apiClient, { slug, values: profile });
  if (accountBalance === undefined) return;

  const org = { slug: profile.slug ?? slug };
  const books = await fetchAdminOrgSettings(apiClient, org);
  await updateAdminOrgSettings(apiClient, {
    ...org,
    values: { ...books, accountBalance: (accountBalance && dollarsToCents(accountBalance)) || null },
  });
}
