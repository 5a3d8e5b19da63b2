import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MenuScrollView } from './MenuScrollView';

export interface AutocompleteRowState {
  /** The suggestion that the return key takes. */
  readonly selected: boolean;
}

interface AutocompleteMenuProps<Item> {
  readonly items: readonly Item[];
  readonly itemToString: (item: Item) => string;
  readonly onSelect: (item: Item) => void;
  readonly renderItem?: (item: Item, state: AutocompleteRowState) => ReactNode;
  readonly extraContent?: ReactNode;
  /** A sheet has room for the menu; elsewhere it lies over what follows. */
  readonly isInSheet: boolean;
  /** Beyond it, the menu scrolls. */
  readonly maxHeight?: number;
}

export function AutocompleteMenu<Item>(props: AutocompleteMenuProps<Item>) {
  const { items, itemToString, onSelect, renderItem, extraContent, isInSheet, maxHeight = 250 } = props;
  const { colors } = useTheme();

  return (
    <View
      accessibilityRole="menu"
      style={[
        styles.menu,
        isInSheet ? styles.below : styles.over,
        {
          maxHeight,
          backgroundColor: colors.bg,
          borderColor: colors.darkDivider,
          boxShadow: `0 50px 40px ${getTransparentColor(colors.bg, 217)}`,
        },
      ]}
    >
      <MenuScrollView id="autocomplete-scrollview" showsVerticalScrollIndicator={false}>
        {items.map((item, index) => (
          <Pressable accessibilityRole="menuitem" key={itemToString(item)} onPress={() => onSelect(item)}>
            {renderItem ? (
              renderItem(item, { selected: index === 0 })
            ) : (
              <AutocompleteRow selected={index === 0} text={itemToString(item)} />
            )}
          </Pressable>
        ))}
        {extraContent}
      </MenuScrollView>
    </View>
  );
}

function AutocompleteRow({ text, selected }: { readonly text: string; readonly selected: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.row, selected && { backgroundColor: colors.menuItemSelectedBg }]}>
      <Text color={selected ? colors.fg : colors.semiMuted} size={16}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { padding: 5, borderRadius: 10, borderWidth: 1, elevation: 10, zIndex: 10 },
  below: { marginTop: 2 },
  over: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: 2 },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 8,
  },
});
