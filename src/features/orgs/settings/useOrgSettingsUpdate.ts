import { useApiClient } from '@/core/AppContext';
import type { SettingsGroupProps } from '@/features/profile-edit/settings/accountChanges';
import { updateRepOrgSettings } from '@/features/profile/accountApi';
import type { OrgSettings } from '@/features/profile/profile';

/** Saves some of an organisation's own settings; the service takes them together only. */
export function useOrgSettingsUpdate({ session, onRefresh }: SettingsGroupProps) {
  const apiClient = useApiClient();
  const { slug } = session.profile;
  const { orgSettings } = session.account;

  return async (changes: OrgSettings) => {
    const values: OrgSettings = {
      ...orgSettings,
      contactName: orgSettings?.contactName ?? '',
      contactEmail: orgSettings?.contactEmail ?? '',
      ...changes,
    };
    await updateRepOrgSettings(apiClient, { slug, values });
    onRefresh({ account: { orgSettings: values } });
  };
}
