import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function CommissionTermsHeading() {
  const { colors } = useTheme();
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" center size={24} weight={500}>
        {t('subscriptionCommissionProgram')}
      </Text>
      <Text center color={colors.mutedText} lineHeight={1.4} size={16}>
        {t('readAndAgreeToTheTerms')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: 20, padding: 20 } });
