import { useFetcher } from '@/core/requests/useFetcher';
import { fetchProfileAdminInfo } from '@/domain/profile/staffProfileApi';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { AdminSettingsForm, type AdminSettingsProps } from '../AdminSettingsForm';
import { PersonAdminFields } from './PersonAdminFields';
import { combinedUpdate, getDefaultValues } from './personAdminUpdate';

/** What staff set on a person's profile. */
export function ProfileAdminSettings({ session, onSave, onCancel }: AdminSettingsProps) {
  const { profile } = session;
  const { req, refresh } = useFetcher(fetchProfileAdminInfo, { slug: profile.slug });
  return (
    <LoadingContent
      // A profile with a new address is loaded again, and the form stays meanwhile.
      req={{ data: req.data, error: req.data ? null : req.error, refresh }}
      style={{ flex: 1 }}
    >
      {(adminInfo) => (
        <AdminSettingsForm
          getDefaultValues={() => getDefaultValues(session, adminInfo)}
          onCancel={onCancel}
          onSave={onSave}
          profile={profile}
          update={combinedUpdate}
        >
          <PersonAdminFields />
        </AdminSettingsForm>
      )}
    </LoadingContent>
  );
}
