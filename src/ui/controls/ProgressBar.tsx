import { StyleSheet, View } from 'react-native';

import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

interface ProgressBarProps {
  /** 0 to 100. */
  readonly percent: number;
  readonly height: number;
  /** "gradient", or a solid fill. */
  readonly fill?: string;
}

export function ProgressBar({ percent, height, fill }: ProgressBarProps) {
  const { theme, colors } = useTheme();
  const isDark = theme === 'dark';
  const shape = { height, borderRadius: height / 2 };

  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      style={[shape, { backgroundColor: isDark ? colors.panel3 : colors.panel2 }]}
    >
      <View style={[shape, styles.fill, { width: `${percent}%`, backgroundColor: colors.accent }]}>
        {fill === 'gradient' ? (
          <AccentGradient style={StyleSheet.absoluteFill} type={isDark ? 'dramatic' : 'muted'} />
        ) : (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.invertedBg }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { overflow: 'hidden' } });
