import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

const WIDTH = 240;
/** What stays free beside it, however large the letters. */
const SIDES = 40;

interface PillTabsProps<Tab extends string> {
  readonly tabs: readonly { readonly value: Tab; readonly label: string }[];
  readonly selected: Tab;
  readonly height: number;
  readonly onSelect: (tab: Tab) => void;
}

/** A small switch between the parts of a page. */
export function PillTabs<Tab extends string>({ tabs, selected, height, onSelect }: PillTabsProps<Tab>) {
  const { colors } = useTheme();
  const width = Math.min(WIDTH * useTextScale(), useWindowDimensions().width - SIDES);
  const margin = Math.max(0, (48 - height) / 2);

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.pill, { width, height, borderColor: colors.darkDivider }]}
    >
      {tabs.map(({ value, label }, index) => {
        const isSelected = value === selected;
        return (
          <Pressable
            accessibilityRole="tab"
            aria-selected={isSelected}
            hitSlop={{ top: margin, bottom: margin }}
            key={value}
            onPress={() => onSelect(value)}
            style={[
              styles.tab,
              index === 0 && styles.first,
              index === tabs.length - 1 && styles.last,
              index > 0 && { borderLeftWidth: 1, borderLeftColor: colors.darkDivider },
              { backgroundColor: isSelected ? colors.bg : colors.panel1 },
            ]}
          >
            <Text
              center
              color={isSelected ? colors.fg : colors.muted}
              numberOfLines={1}
              size={14}
              weight={isSelected ? 600 : 500}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // It does not clip its tabs: a finger reaches them from above and below.
  pill: { flexDirection: 'row', maxWidth: '100%', borderWidth: 1, borderRadius: 24 },
  tab: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  first: { borderTopLeftRadius: 23, borderBottomLeftRadius: 23 },
  last: { borderTopRightRadius: 23, borderBottomRightRadius: 23 },
});
