import { StyleSheet, View } from 'react-native';

import { CheckThickGradientIcon } from '@/ui/icons/CheckThickGradientIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** A short piece of advice. */
export function TipItem({ title }: { readonly title: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.tip}>
      <CheckThickGradientIcon size={16} />
      <Text color={colors.fg} size={16} weight={500}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ tip: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
