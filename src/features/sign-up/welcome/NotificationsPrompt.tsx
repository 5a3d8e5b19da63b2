import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { requestNotificationToken } from '@/core/push/pushNotifications';
import { t } from '@/core/texts/translations';
import { registerDevice } from '@/features/auth/onboarding/registerDevice';
import { useRefocused } from '@/navigation/focus';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Asks whether the member wants notifications on this device. */
export function NotificationsPrompt({ onComplete }: { readonly onComplete: () => void }) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [answer, setAnswer] = useState<'yes' | 'no' | null>(null);
  useRefocused(() => setAnswer(null));

  async function turnOn() {
    setAnswer('yes');
    await registerDevice(apiClient, requestNotificationToken);
    onComplete();
  }

  function refuse() {
    setAnswer('no');
    onComplete();
  }

  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" center size={30} weight={600}>
        {t('getNotified')}
      </Text>
      <Text center color={colors.mutedText} lineHeight={1.4} size={16} style={styles.reason}>
        {t('notificationPrompt')}
      </Text>
      <View style={styles.buttons}>
        <SimpleButton
          disabled={answer !== null}
          loading={answer === 'yes'}
          onPress={() => void turnOn()}
          style="primary"
        >
          {t('turnOnNotifications')}
        </SimpleButton>
        <UnderlineButton disabled={answer !== null} onPress={refuse}>
          {t('notNow')}
        </UnderlineButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20 },
  reason: { maxWidth: 320 },
  buttons: { width: '100%', minWidth: 320, maxWidth: 360, gap: 20, marginTop: 10 },
});
