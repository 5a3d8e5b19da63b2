import { useAdminDeleteRequestFetcher } from '@/admin/requests/useAdminDeleteRequestFetcher';
import { t } from '@/core/texts/translations';
import { NiceError } from '@/ui/loading/NiceError';

import { useAdminModeProfileInfoDetailFetcher } from '../info/useAdminModeProfileInfoDetailFetcher';
import { type DetailsProps, SidebarContent, type SidebarContentProps } from '../sidebar/SidebarContent';
import { useDetailsRefresh } from '../sidebar/useDetailsRefresh';
import { PersonDetails } from './PersonDetails';

const DELETE_REQUEST_INTERVAL_MS = 60_000;

/** What staff see of a person, and what they can do. */
export function AdminSidebarProfileContent(props: SidebarContentProps) {
  return <SidebarContent {...props} detailsComponent={AdminSidebarProfileDetails} />;
}

function AdminSidebarProfileDetails({ profile, ref }: DetailsProps) {
  const { adminInfo, error, refresh } = useAdminModeProfileInfoDetailFetcher(profile, { fetchDupes: true });
  const deletion = useAdminDeleteRequestFetcher({ profile, pollInterval: DELETE_REQUEST_INTERVAL_MS });
  const logKey = useDetailsRefresh(ref, () => {
    void refresh();
    void deletion.refresh();
  });

  const account = adminInfo?.session.account;
  if (adminInfo && account) {
    const session = { ...adminInfo.session, account };
    return (
      <PersonDetails
        deleteRequest={deletion.req.data}
        info={adminInfo}
        logKey={logKey}
        onRefresh={refresh}
        profile={profile}
        session={session}
      />
    );
  }
  if (!error) return null;
  return <NiceError buttonLabel={t('retry')} error={error} onButtonPress={refresh} />;
}
