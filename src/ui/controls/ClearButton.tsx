import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

interface ClearButtonProps {
  readonly onPress?: () => void;
  readonly size?: number;
  readonly color?: string;
}

/** The small X that empties a field. */
export function ClearButton({ onPress, size = 16, color }: ClearButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={t('clear')}
      accessibilityRole="button"
      hitSlop={15}
      onPress={onPress}
      style={[styles.button, { width: size, height: size }]}
      tabIndex={-1}
    >
      <XThinIcon color={color ?? colors.semiMuted} size={size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
