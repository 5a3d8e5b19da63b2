import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { impact } from '@/platform/haptics';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CustomParamsBarProps {
  readonly onOpen: () => void;
  readonly onReset: () => void;
}

/** Reminds whoever tuned the feed that it isn't the one that others see. */
export function CustomParamsBar({ onOpen, onReset }: CustomParamsBarProps) {
  const { colors } = useTheme();
  const open = () => {
    impact();
    onOpen();
  };

  return (
    <View style={[styles.bar, { backgroundColor: colors.panel1 }]}>
      <Pressable accessibilityRole="button" hitSlop={10} onPress={open}>
        <Text color={colors.semiMuted} size={12} textDecoration="underline">
          {t('customParamsActive')}
        </Text>
      </Pressable>
      <Pressable accessibilityRole="button" hitSlop={10} onPress={onReset} style={styles.reset}>
        <XThinIcon color={colors.semiMuted} size={12} />
        <Text color={colors.semiMuted} size={12}>
          {'  Reset'}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  reset: { flexDirection: 'row', alignItems: 'center' },
});
