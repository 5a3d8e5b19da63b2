import { t } from '@/core/texts/translations';
import { NiceError } from '@/ui/loading/NiceError';

import { useAdminModeOrgProfileInfoDetailFetcher } from '../info/useAdminModeOrgProfileInfoDetailFetcher';
import { type DetailsProps, SidebarContent, type SidebarContentProps } from '../sidebar/SidebarContent';
import { useDetailsRefresh } from '../sidebar/useDetailsRefresh';
import { OrgDetails } from './OrgDetails';

interface AdminSidebarOrgProfileContentProps extends Pick<SidebarContentProps, 'onRefresh'> {
  readonly org: SidebarContentProps['profile'];
}

/** What staff see of an organisation, and what they can do. */
export function AdminSidebarOrgProfileContent({ org, onRefresh }: AdminSidebarOrgProfileContentProps) {
  return (
    <SidebarContent detailsComponent={AdminSidebarOrgProfileDetails} onRefresh={onRefresh} profile={org} />
  );
}

function AdminSidebarOrgProfileDetails({ profile: org, ref }: DetailsProps) {
  const { adminInfo, error, refresh } = useAdminModeOrgProfileInfoDetailFetcher(org, { fetchDupes: true });
  const logKey = useDetailsRefresh(ref, () => void refresh());

  const settings = adminInfo?.session.account?.orgSettings;
  if (adminInfo && settings) {
    return <OrgDetails info={adminInfo} logKey={logKey} org={org} settings={settings} />;
  }
  if (!error) return null;
  return <NiceError buttonLabel={t('retry')} error={error} onButtonPress={refresh} />;
}
