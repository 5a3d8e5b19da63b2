import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Stands for a member whom nobody has verified. */
export function UnverifiedHeadshot({ size }: { readonly size: number }) {
  const { colors, theme } = useTheme();
  const diameter = (size * size) / 48;
  return (
    <View aria-hidden style={[styles.center, { width: size, height: size }]}>
      <View
        style={[
          styles.center,
          { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: colors.panel3 },
        ]}
      >
        <Text
          allowFontScaling={false}
          center
          color={theme === 'light' ? colors.bg : colors.semiMuted}
          size={18}
          weight={600}
        >
          ?
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
