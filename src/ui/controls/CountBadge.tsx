import { StyleSheet, View } from 'react-native';

import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

const MAX_COUNT = 99;

/** The number of things that the member has not seen yet. It grows sideways with its digits. */
export function CountBadge({ size, count }: { readonly size: number; readonly count: number }) {
  return (
    <View style={[styles.badge, { minWidth: size, height: size, borderRadius: size / 2 }]}>
      <Text allowFontScaling={false} color={darkColors.fg} size={Math.round(size * 0.65)} weight={700}>
        {count > MAX_COUNT ? `${MAX_COUNT}+` : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: darkColors.errorBg,
  },
});
