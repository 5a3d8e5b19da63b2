import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/platform/Gradient';
import { useTheme } from '@/ui/theme/themes';

const STOPS = [0.33, 0.66, 1] as const;

/** A score from 0 to 5 in five segments; a fraction fills a part of one. */
export function GradientScoreBar({ score }: { readonly score: number }) {
  const { colors } = useTheme();
  const { primaryGradDramaticStart: a, primaryGradMutedEnd: b, primaryGradDramaticEnd: c } = colors;
  const segments = [
    [a, a, a],
    [a, b, b],
    [b, b, b],
    [b, c, c],
    [c, c, c],
  ] as const;

  return (
    <View style={styles.bar}>
      {segments.map((full, index) => {
        const filled = Math.min(1, Math.max(0, score - index));
        const [first, second, third] = full;
        const isFull = filled === 1;
        return filled === 0 ? (
          <View key={index} style={[styles.segment, { backgroundColor: colors.panel2 }]} />
        ) : (
          <Gradient
            colors={[first, second, isFull ? third : colors.panel2]}
            end={{ x: 1, y: 0 }}
            key={index}
            locations={[filled * STOPS[0], filled * STOPS[1], filled * STOPS[2]]}
            start={{ x: 0, y: 0 }}
            style={styles.segment}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 4 },
  segment: { width: 15, height: 3 },
});
