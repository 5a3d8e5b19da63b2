import type { Ref } from 'react';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { useAdminModeOrgProfileInfoDetailFetcher } from '../info/useAdminModeOrgProfileInfoDetailFetcher';
import { type DetailsHandle, useDetailsRefresh } from '../sidebar/useDetailsRefresh';
import { OrgDetails } from './OrgDetails';

interface AdminSidebarOrgProfileDetailsProps {
  readonly org: Profile;
  readonly ref?: Ref<DetailsHandle>;
}

/** What staff know of an organisation, once it is loaded. */
export function AdminSidebarOrgProfileDetails({ org, ref }: AdminSidebarOrgProfileDetailsProps) {
  const { colors } = useTheme();
  const { adminInfo, error, refresh } = useAdminModeOrgProfileInfoDetailFetcher(org, { fetchDupes: true });
  const logKey = useDetailsRefresh(ref, () => void refresh());

  const settings = adminInfo?.session.account?.orgSettings;
  if (adminInfo && settings) {
    return <OrgDetails info={adminInfo} logKey={logKey} org={org} settings={settings} />;
  }
  if (!error) return null;
  return <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={refresh} />;
}
