import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useSuggestionCount } from '@/ui/controls/useSuggestionCount';
import { MenuScrollView } from '@/ui/scrolling/MenuScrollView';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { OmniSearchResult } from './omniSearchResults';
import { SearchResultItem } from './SearchResultItem';

const MIN_HEIGHT = 250;

interface OmniSearchMenuProps {
  /** Null before the first answer. */
  readonly results: readonly OmniSearchResult[] | null;
  readonly loading: boolean;
  /** The service can't tell, and is not asked again by itself. */
  readonly isRefused: boolean;
  readonly text: string;
  readonly maxHeight: number;
  /** Told as soon as a finger is on the menu. */
  readonly onTouch: () => boolean;
  readonly onSelect: (result: OmniSearchResult) => void;
}

/** What was found, over what follows the search box. */
export function OmniSearchMenu(props: OmniSearchMenuProps) {
  const { results, loading, isRefused, text, maxHeight, onTouch, onSelect } = props;
  const { colors } = useTheme();
  useSuggestionCount(results?.length ?? 0);
  const surface = {
    minHeight: Math.min(MIN_HEIGHT, maxHeight),
    maxHeight,
    backgroundColor: colors.panel0,
    borderColor: colors.divider,
    boxShadow: `0 20px 40px ${getTransparentColor(colors.bg, 217)}`,
  };

  return (
    <View accessibilityRole="menu" onStartShouldSetResponderCapture={onTouch} style={[styles.menu, surface]}>
      {results?.length ? (
        <MenuScrollView id="autocomplete-scrollview">
          {results.map((result) => (
            <Pressable
              accessibilityRole="menuitem"
              key={result.id}
              onPress={() => onSelect(result)}
              style={({ pressed }) =>
                pressed && [styles.pressed, { backgroundColor: colors.menuItemSelectedBg }]
              }
            >
              <SearchResultItem result={result} />
            </Pressable>
          ))}
        </MenuScrollView>
      ) : (
        <View style={styles.empty}>
          {loading || (!results && !isRefused) ? (
            <Spinner2 timeout={500} />
          ) : (
            <Text color={colors.mutedText} size={14}>
              {t(isRefused ? 'somethingWentWrong' : text ? 'noResults' : 'noRecentSearches')}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    zIndex: 10,
    marginTop: 6,
    padding: 5,
    borderRadius: 12,
    borderWidth: 1,
    elevation: 10,
  },
  pressed: { borderRadius: 8 },
  empty: { flex: 1, minHeight: 100, alignItems: 'center', justifyContent: 'center' },
});
