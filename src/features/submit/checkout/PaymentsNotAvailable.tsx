import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Where members read that the fee is to be paid on the website. */
export function PaymentsNotAvailable() {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" center lineHeight={1.3} size={20} weight={600}>
        {t('submissionPaymentsNotAvailable')}
      </Text>
      <Text center color={colors.mutedText} lineHeight={1.3} size={16} weight={500}>
        {t('featureNotYetAvailableMessage')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', width: 300, gap: 10 } });
