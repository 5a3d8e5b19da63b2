import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function CannotBeUndone({ size = 16 }: { readonly size?: number }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <ErrorFilledIcon color={colors.destructiveFg} size={size + 4} />
      <Text color={colors.destructiveFg} size={size} weight={500}>
        {t('processCannotBeUndone')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
