import type { SettingsSectionProps } from '@/features/settings/detail/settingsSections';
import { getSettingsListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import { OrgAdminSettings } from './organisation/OrgAdminSettings';
import { ProfileAdminSettings } from './person/ProfileAdminSettings';

/** The section of a profile's settings that only staff have. */
export function AdminSettings({ session, onRefresh }: SettingsSectionProps) {
  const router = useRouter();
  const { slug, profileType } = session.profile;
  const leave = () =>
    router.isBackInApp() ? router.back() : router.navigate(getSettingsListRoute({ slug }));
  const Settings = profileType === 'organization' ? OrgAdminSettings : ProfileAdminSettings;
  return <Settings onCancel={leave} onSave={() => void onRefresh()} session={session} />;
}
