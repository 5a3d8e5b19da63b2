import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { SettingsLayout } from '@/ui/controls/settings/SettingsLayout';
import { SettingsSectionTitle } from '@/ui/controls/settings/SettingsSectionTitle';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { SwitchTogglePlain } from '@/ui/controls/SwitchToggle';
import { NiceError } from '@/ui/loading/NiceError';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';

import { EmailFields } from './EmailFields';
import { getNotificationType } from './notificationTypes';
import { ProfileJobPostNotificationSettings } from './ProfileJobPostNotificationSettings';
import { PushNotificationFields } from './PushNotificationFields';
import { RepEmailNotificationField } from './RepEmailNotificationField';
import { SettingsGroupHeading } from './SettingsGroupHeading';
import { type NotificationSettingsProps, useNotificationSettings } from './useNotificationSettings';

interface TabProps extends Pick<NotificationSettingsProps, 'session'> {
  readonly settings: ReturnType<typeof useNotificationSettings>;
}

/** What the member is told, by e-mail and by push. */
export function NotificationSettings(props: NotificationSettingsProps) {
  const { session } = props;
  const settings = useNotificationSettings(props);
  const [tab, setTab] = useState<'email' | 'push'>('email');
  const { loadError, saveError, dismissError } = settings;
  const isPerson = session.profile.profileType !== 'organization';

  return (
    <SettingsLayout>
      <View style={styles.column}>
        <SettingsSectionTitle>{t('notifications')}</SettingsSectionTitle>
        <SwitchTogglePlain
          align="left"
          onChange={setTab}
          options={[
            { value: 'push', label: t('pushSettings') },
            { value: 'email', label: t('emailSettings') },
          ]}
          value={tab}
          width={280}
        />
        {loadError ? (
          <NiceError buttonLabel={t('retry')} error={loadError.error} onButtonPress={loadError.retry} />
        ) : saveError ? (
          <NiceError buttonLabel={t('dismiss')} error={saveError} onButtonPress={dismissError} />
        ) : null}
        {tab === 'email' ? (
          <EmailTab session={session} settings={settings} />
        ) : isPerson ? (
          <PushTab session={session} settings={settings} />
        ) : (
          <OrganisationPushTab name={session.profile.fullName} />
        )}
      </View>
    </SettingsLayout>
  );
}

function EmailTab({ session, settings }: TabProps) {
  const { fullName, profileType } = session.profile;
  const isPerson = profileType !== 'organization';
  const { organisations } = settings;
  return (
    <>
      <View>
        {organisations.length > 0 ? (
          <SettingsGroupHeading>
            {isPerson ? `${t('personal')} (${fullName})` : fullName}
          </SettingsGroupHeading>
        ) : null}
        <EmailFields
          emailSettings={settings.emailSettings}
          onChange={(setting, interval) => void settings.changeEmail(setting, interval)}
        />
      </View>
      {isPerson ? <ProfileJobPostNotificationSettings key="email" mode="email" session={session} /> : null}
      {organisations.map((entry) => (
        <RepEmailNotificationField
          heading={entry.managedProfile.fullName}
          key={entry.repRecord.id}
          onChange={(sendNotifications) => void settings.changeOrganisationEmail(entry, sendNotifications)}
          rep={entry.repRecord}
        />
      ))}
    </>
  );
}

function PushTab({ session, settings }: TabProps) {
  const { organisations, pushSettings, changePush, changeOrganisationPush } = settings;
  const isForStaff = (setting: { readonly notificationType: string }) =>
    getNotificationType(setting)?.isForStaff === true;
  return (
    <>
      {pushSettings ? (
        <PushNotificationFields
          heading={organisations.length > 0 ? t('personal') : null}
          onChange={(setting, enabled) => void changePush(setting, enabled)}
          pushSettings={pushSettings.filter((setting) => !isForStaff(setting))}
        />
      ) : (
        <Spinner2 timeout={500} />
      )}
      <ProfileJobPostNotificationSettings key="push" mode="push" session={session} />
      {pushSettings && isStaffAdmin(session.profile) ? (
        <PushNotificationFields
          heading={`Pelgra ${t('admin')}`}
          onChange={(setting, enabled) => void changePush(setting, enabled)}
          pushSettings={pushSettings.filter(isForStaff)}
        />
      ) : null}
      {organisations.map(({ managedProfile, repRecord, settings: pushes }) => (
        <PushNotificationFields
          heading={managedProfile.fullName}
          key={repRecord.id}
          onChange={(setting, enabled) => void changeOrganisationPush(setting, enabled)}
          pushSettings={pushes}
        />
      ))}
    </>
  );
}

/** Pushes go to people: each chooses their own. */
function OrganisationPushTab({ name }: { readonly name: string }) {
  const { slug } = useLoggedInSession().profile;
  return (
    <View style={styles.message}>
      <Text lineHeight={1.4} size={16}>
        {t('pushSettingsOrgMessage', { orgName: name })}
      </Text>
      <ButtonLink
        buttonStyle="outline"
        params={{ slug, section: 'notifications' }}
        routeName="settings-detail"
      >
        {t('notificationSettingsLink')}
      </ButtonLink>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 25, width: '100%', maxWidth: 450, paddingHorizontal: 10, paddingBottom: 40 },
  message: { gap: 20 },
});
