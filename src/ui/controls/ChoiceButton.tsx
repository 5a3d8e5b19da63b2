import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ChoiceButtonProps {
  /** An element is drawn as it is. */
  readonly label: ReactNode;
  readonly sublabel?: string;
  readonly textSize?: number;
  readonly textWeight?: 400 | 500 | 600 | 700;
  readonly icon?: ReactNode;
  /** As wide as the row is high, unless said otherwise. */
  readonly iconWidth?: number;
  readonly selected?: boolean;
  readonly minHeight?: number;
  readonly borderRadius?: number;
  readonly bg?: string;
}

/** An answer in the shape of a pill. Its owner decides what a press on it does. */
export function ChoiceButton(props: ChoiceButtonProps) {
  const { label, sublabel, textSize = 16, textWeight = 600, icon, selected, minHeight = 55 } = props;
  const { colors, invertedColors } = useTheme();
  const textColor = selected ? colors.invertedFg : colors.fg;
  const shape = {
    minHeight,
    borderRadius: props.borderRadius ?? minHeight / 2,
    backgroundColor: props.bg ?? (selected ? colors.invertedBg : colors.panel2),
  };

  return (
    <View style={[styles.row, shape]}>
      <View style={[styles.icon, { width: props.iconWidth ?? minHeight, height: minHeight }]}>{icon}</View>
      <View style={styles.labels}>
        {typeof label === 'string' ? (
          <Text color={textColor} size={textSize} weight={textWeight}>
            {label}
          </Text>
        ) : (
          label
        )}
        {sublabel ? (
          <Text color={(selected ? invertedColors : colors).semiMuted} lineHeight={1.3} size={12}>
            {sublabel}
          </Text>
        ) : null}
      </View>
      <View style={styles.chevron}>
        <ChevronRightIcon color={textColor} size={18} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 5 },
  icon: { alignItems: 'center', justifyContent: 'center', marginRight: 5 },
  labels: { flex: 1, gap: 2, paddingVertical: 10 },
  chevron: { width: 30, alignItems: 'center' },
});
