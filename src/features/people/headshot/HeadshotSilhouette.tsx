import { StyleSheet, View } from 'react-native';

import type { ProfileAccountType } from '@/core/vocabulary/enums';
import { AgencyIcon } from '@/ui/icons/AgencyIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { useTheme } from '@/ui/theme/themes';

interface HeadshotSilhouetteProps {
  readonly accountType: ProfileAccountType;
  readonly size: number;
  readonly bg?: string;
  readonly color?: string;
}

/** Stands for a person or an organisation without a picture. */
export function HeadshotSilhouette({ accountType, size, bg, color }: HeadshotSilhouetteProps) {
  const { colors } = useTheme();
  const Icon = accountType === 'creative' ? ProfileIcon : AgencyIcon;
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: bg ?? colors.panel2 };
  return (
    <View style={[styles.circle, circle]}>
      <View style={!color && styles.faded}>
        <Icon color={color ?? colors.muted} size={size / 2} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  faded: { opacity: 0.7 },
});
