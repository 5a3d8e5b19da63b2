import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { MenuScrollView } from '@/ui/scrolling/MenuScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useSuggestionCount } from './useSuggestionCount';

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
  /** Beyond it, the menu scrolls. */
  readonly maxHeight?: number;
}

/**
 * The suggestions below a field. What follows makes room for them: Android would hand a tap on a menu that hangs out of
 * its field to the text field below it, too.
 */
export function AutocompleteMenu<Item>(props: AutocompleteMenuProps<Item>) {
  const { items, itemToString, onSelect, renderItem, extraContent, maxHeight = 250 } = props;
  const { colors } = useTheme();
  useSuggestionCount(items.length);

  return (
    <View
      accessibilityRole="menu"
      style={[styles.menu, { maxHeight, backgroundColor: colors.bg, borderColor: colors.darkDivider }]}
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
  menu: { marginTop: 2, padding: 5, borderRadius: 10, borderWidth: 1 },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 8,
  },
});
