import type { ApiClient } from '@/core/api/ApiClient';
import type { LoggedInSession } from '@/core/session/session';
import { dollarsToCents, formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import type { Profile, ProfileAdminInfo, ProfileSlug } from '@/features/profile/profile';

import {
  type AdminOrgSettings,
  updateAdminOrgSettings,
  updateProfileAdminInfo,
} from '../../profiles/staffProfileApi';
import { type AdminFormValues, getAdminFormValues, readAdminFormValues } from '../adminFormValues';

type OrgBooks = Omit<AdminOrgSettings, 'accountBalance'>;

export interface OrgAdminForm
  extends AdminFormValues, Pick<Profile, 'acceptsSubmissions' | 'pelgraExclusive'>, OrgBooks {
  /** As dollars: "$12.05". */
  readonly accountBalance: string | null;
}

export function getDefaultValues(
  session: LoggedInSession,
  adminInfo: ProfileAdminInfo,
  { accountBalance, ...books }: AdminOrgSettings,
): OrgAdminForm {
  const { acceptsSubmissions, pelgraExclusive } = session.profile;
  return {
    ...getAdminFormValues(session, adminInfo),
    acceptsSubmissions,
    pelgraExclusive,
    ...books,
    accountBalance: accountBalance ? formatCurrencyAmount(accountBalance, USD_SYMBOL) : null,
  };
}

/** Saves what belongs to the profile, and then its books, which may have a new address by then. */
export async function combinedUpdate(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: OrgAdminForm },
): Promise<void> {
  const { muted, trustedCurator, boost, adminTags, securityLevel, profileLevel, notableStatus, ...others } =
    values;
  const { slug: typedSlug, acceptsSubmissions, pelgraExclusive, accountBalance, ...books } = others;
  const profile = readAdminFormValues(
    {
      muted,
      trustedCurator,
      boost,
      adminTags,
      slug: typedSlug,
      securityLevel,
      profileLevel,
      notableStatus,
      acceptsSubmissions,
      pelgraExclusive,
    },
    slug,
  );
  await updateProfileAdminInfo(apiClient, { slug, values: profile });
  await updateAdminOrgSettings(apiClient, {
    slug: profile.slug ?? slug,
    values: { ...books, accountBalance: (accountBalance && dollarsToCents(accountBalance)) || null },
  });
}
