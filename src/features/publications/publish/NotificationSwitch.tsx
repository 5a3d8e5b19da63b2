import { Pressable, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Members are told of what happens; while things are tried out, nobody is. */
export const doesNotifyByDefault = () => config.stage === 'production';

interface NotificationSwitchProps {
  readonly isOn: boolean;
  readonly onChange: (isOn: boolean) => void;
}

/** Lets staff, and everybody who tries things out, say whether people are told. */
export function NotificationSwitch({ isOn, onChange }: NotificationSwitchProps) {
  const session = useSession();
  const { colors } = useTheme();
  if (config.stage === 'production' && !isSupportAdmin(session)) return null;
  return (
    <Pressable
      accessibilityLabel={t('sendNotifications')}
      accessibilityRole="switch"
      aria-checked={isOn}
      onPress={() => onChange(!isOn)}
      style={styles.row}
    >
      <View style={styles.label}>
        <Text size={16} weight={500}>
          {t('sendNotifications')}
        </Text>
        <Text color={colors.mutedText} lineHeight={1.3}>
          {t('sendNotificationsNote')}
        </Text>
      </View>
      <SwitchToggle enabled={isOn} thumbHeight={24} thumbWidth={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  label: { flex: 1, gap: 4 },
});
