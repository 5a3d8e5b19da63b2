import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { RepByOrgPushNotificationSetting } from '@/domain/profile/accountApi';

import { SettingsGroupHeading } from './SettingsGroupHeading';
import { SettingSwitch } from './SettingSwitch';

interface RepEmailNotificationFieldProps {
  readonly heading: string;
  readonly rep: RepByOrgPushNotificationSetting['repRecord'];
  readonly onChange: (sendNotifications: boolean) => void;
}

/** Whether the e-mails of an organisation reach the member too. */
export function RepEmailNotificationField({ heading, rep, onChange }: RepEmailNotificationFieldProps) {
  return (
    <View>
      <SettingsGroupHeading>{heading}</SettingsGroupHeading>
      <SettingSwitch
        label={t('sendEmailNotifications')}
        onChange={onChange}
        value={rep.sendNotifications ?? false}
      />
    </View>
  );
}
