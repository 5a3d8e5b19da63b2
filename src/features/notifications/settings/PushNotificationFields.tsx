import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PushNotificationSetting } from '@/domain/profile/accountApi';

import { getNotificationType } from './notificationTypes';
import { SettingsGroupHeading } from './SettingsGroupHeading';
import { SettingSwitch } from './SettingSwitch';

interface PushNotificationFieldsProps {
  readonly pushSettings: readonly PushNotificationSetting[];
  readonly heading: string | null;
  readonly onChange: (setting: PushNotificationSetting, enabled: boolean) => void;
}

/** Which kinds of pushes come. */
export function PushNotificationFields({ pushSettings, heading, onChange }: PushNotificationFieldsProps) {
  return (
    <View>
      {heading ? <SettingsGroupHeading>{heading}</SettingsGroupHeading> : null}
      {pushSettings.map((setting) => {
        const type = getNotificationType(setting);
        return (
          <SettingSwitch
            key={setting.id}
            label={type ? t(type.labelKey) : setting.notificationType}
            onChange={(enabled) => onChange(setting, enabled)}
            value={setting.enabled}
          />
        );
      })}
    </View>
  );
}
