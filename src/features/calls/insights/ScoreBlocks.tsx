import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useTheme } from '@/ui/theme/themes';

const WIDTHS = [7, 6, 6, 6, 7];

interface ScoreBlocksProps {
  /** From 0 to 5; a block that has begun is full. */
  readonly score: number;
  readonly color: string;
}

/** A score in five small blocks. */
export function ScoreBlocks({ score, color }: ScoreBlocksProps) {
  const { colors } = useTheme();
  return (
    <View
      accessibilityLabel={t('scoreOfFive', { score: Math.ceil(score) })}
      accessibilityRole="image"
      style={styles.bar}
    >
      {WIDTHS.map((width, index) => (
        <View
          key={index}
          style={[styles.block, { width, backgroundColor: score > index ? color : colors.panel2 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: 40, height: 5, flexDirection: 'row', gap: 2, borderRadius: 5, overflow: 'hidden' },
  block: { height: 5 },
});
