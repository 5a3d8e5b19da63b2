import { Pressable, StyleSheet, View } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useSuggestionCount } from '@/ui/controls/useSuggestionCount';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { MenuScrollView } from '@/ui/scrolling/MenuScrollView';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ContentCategorySuggestion } from './combineAndRankSuggestions';

interface ContentCategoryMenuProps {
  readonly req: RequestState<unknown>;
  readonly results: readonly ContentCategorySuggestion[];
  readonly maxHeight: number;
  /** Told as soon as a finger is on the menu. */
  readonly onTouch: () => boolean;
  readonly onSelect: (result: ContentCategorySuggestion) => void;
}

/** The results of a genre search, below the box. */
export function ContentCategoryMenu({
  req,
  results,
  maxHeight,
  onTouch,
  onSelect,
}: ContentCategoryMenuProps) {
  const { colors } = useTheme();
  useSuggestionCount(results.length);
  const surface = { maxHeight, backgroundColor: colors.bg, borderColor: colors.darkDivider };

  return (
    <SlideIn>
      <View
        accessibilityRole="menu"
        onStartShouldSetResponderCapture={onTouch}
        style={[styles.menu, surface]}
      >
        {results.length > 0 ? (
          <MenuScrollView id="autocomplete-scrollview">
            {results.map((result, index) => (
              <Pressable
                accessibilityRole="menuitem"
                key={result.slug}
                onPress={() => onSelect(result)}
                style={index === 0 && [styles.selected, { backgroundColor: colors.menuItemSelectedBg }]}
              >
                <SearchResultItem result={result} />
              </Pressable>
            ))}
            <View style={styles.end} />
          </MenuScrollView>
        ) : (
          <View style={styles.panel}>
            <MenuStatus req={req} />
          </View>
        )}
      </View>
    </SlideIn>
  );
}

export function SearchResultItem({ result }: { readonly result: ContentCategorySuggestion }) {
  return (
    <Text size={14} style={styles.item} weight={500}>
      {result.label || getContentCategoryTitleFromSlug(result.slug)}
    </Text>
  );
}

function MenuStatus({ req }: { readonly req: RequestState<unknown> }) {
  const { colors } = useTheme();
  if (!req.error && (req.loading || !req.data)) return <Spinner2 timeout={500} />;
  return (
    <>
      {req.error ? <ErrorFilledIcon color={colors.semiMuted} size={16} /> : null}
      <Text color={colors.semiMuted} size={14}>
        {req.error ? t('somethingWentWrong') : t('noResults')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  menu: { minWidth: 200, marginTop: 4, padding: 4, borderRadius: 10, borderWidth: 1 },
  selected: { borderRadius: 10 },
  item: { padding: 10 },
  end: { height: 4 },
  panel: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
