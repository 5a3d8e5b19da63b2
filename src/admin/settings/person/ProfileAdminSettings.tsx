import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { fetchProfileAdminInfo } from '@/domain/profile/staffProfileApi';
import { LoadingContent } from '@/ui/theme/LoadingContent';

import { AdminSettingsForm } from '../AdminSettingsForm';
import { PersonAdminFields } from './PersonAdminFields';
import { combinedUpdate, getDefaultValues } from './personAdminUpdate';

interface ProfileAdminSettingsProps {
  /** The person, as last loaded. */
  readonly session: LoggedInSession;
  /** Follows every save, whether it worked or not. */
  readonly onSave: () => unknown;
  readonly onCancel: () => void;
}

/** What staff set on a person's profile. */
export function ProfileAdminSettings({ session, onSave, onCancel }: ProfileAdminSettingsProps) {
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
