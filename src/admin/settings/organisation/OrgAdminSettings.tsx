import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { ProfileSlug } from '@/domain/profile/profile';
import { fetchAdminOrgSettings, fetchProfileAdminInfo } from '@/domain/profile/staffProfileApi';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { AdminSettingsForm, type AdminSettingsProps } from '../AdminSettingsForm';
import { OrgAdminFields } from './OrgAdminFields';
import { combinedUpdate, getDefaultValues } from './orgAdminUpdate';

/** What staff set on an organisation's profile, and its books. */
export function OrgAdminSettings({ session, onSave, onCancel }: AdminSettingsProps) {
  const { profile } = session;
  const { req, refresh } = useFetcher(fetchBoth, { slug: profile.slug });
  return (
    <LoadingContent
      // An organisation with a new address is loaded again, and the form stays meanwhile.
      req={{ data: req.data, error: req.data ? null : req.error, refresh }}
      style={{ flex: 1 }}
    >
      {({ adminInfo, orgSettings }) =>
        orgSettings && (
          <AdminSettingsForm
            getDefaultValues={() => getDefaultValues(session, adminInfo, orgSettings)}
            isAlwaysOn
            key={profile.id}
            onCancel={onCancel}
            onSave={onSave}
            profile={profile}
            update={combinedUpdate}
          >
            <OrgAdminFields />
          </AdminSettingsForm>
        )
      }
    </LoadingContent>
  );
}

async function fetchBoth(apiClient: ApiClient, org: ProfileSlug) {
  const [adminInfo, orgSettings] = await Promise.all([
    fetchProfileAdminInfo(apiClient, org),
    fetchAdminOrgSettings(apiClient, org),
  ]);
  return { adminInfo, orgSettings };
}
