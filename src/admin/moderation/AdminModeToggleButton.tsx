import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { AdminIcon } from '@/ui/icons/AdminIcon';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

interface AdminModeToggleButtonProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly size?: number;
  readonly offColor?: string;
}

/** Turns the staff's tools on and off; only staff see it. */
export function AdminModeToggleButton({ style, size = 36, offColor }: AdminModeToggleButtonProps) {
  const { colors } = useTheme();
  const [adminMode, toggleAdminMode] = useAdminModeToggle();
  if (adminMode === null) return null;

  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <Pressable
      accessibilityLabel={t('adminMode')}
      accessibilityRole="switch"
      aria-checked={adminMode}
      hitSlop={Math.max(0, (44 - size) / 2)}
      onPress={toggleAdminMode}
      style={style}
    >
      <View style={[styles.circle, circle, adminMode && { backgroundColor: colors.panel3 }]}>
        {adminMode ? <AccentGradient style={styles.gradient} type="elite" /> : null}
        <View>
          <AdminIcon
            color={adminMode ? colors.defaultButtonFg : (offColor ?? colors.semiMuted)}
            size={size * 0.75} // the circle cuts what is larger
          />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  gradient: { ...StyleSheet.absoluteFill, opacity: 0.8 },
});
