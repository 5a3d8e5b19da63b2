import type { Ref } from 'react';

import { useAdminDeleteRequestFetcher } from '@/admin/requests/useAdminDeleteRequestFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { useAdminModeProfileInfoDetailFetcher } from '../info/useAdminModeProfileInfoDetailFetcher';
import { type DetailsHandle, useDetailsRefresh } from '../sidebar/useDetailsRefresh';
import { PersonDetails } from './PersonDetails';

const DELETE_REQUEST_INTERVAL_MS = 60_000;

interface AdminSidebarProfileDetailsProps {
  readonly profile: Profile;
  readonly ref?: Ref<DetailsHandle>;
}

/** What staff know of a person, once it is loaded. */
export function AdminSidebarProfileDetails({ profile, ref }: AdminSidebarProfileDetailsProps) {
  const { colors } = useTheme();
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
  return <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={refresh} />;
}
