import { type ReactNode, use, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { OpenPartsContext } from '@/ui/controls/openParts';
import { useIsLater, useLater } from '@/ui/controls/useLater';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ContentCategorySuggestion } from './combineAndRankSuggestions';
import { ContentCategoryAutocomplete } from './ContentCategoryAutocomplete';

interface KeywordsFieldProps {
  readonly slugs: readonly string[];
  /** Without it, keywords can only be removed. */
  readonly canAdd: boolean;
  readonly suggestions: readonly ContentCategorySuggestion[];
  readonly excludeSlugs: readonly string[];
  /** When the keywords last changed: each change brings a fresh, empty search box. */
  readonly changedAt: number;
  readonly onToggle: (slug: string) => void;
}

/** Around a pill, which is 24 high: a thumb needs 44. */
const TOUCH_MARGIN = { top: 10, bottom: 10, left: 3, right: 3 };
/** How long after a choice the new search box takes the focus. */
const REFOCUS_DELAY = 32;

/** The keywords of a work, each removed by a press, and the box that adds more. */
export function KeywordsField(props: KeywordsFieldProps) {
  const { slugs, canAdd, suggestions, excludeSlugs, changedAt, onToggle } = props;
  const { colors, isDesktop } = useTheme();
  const parts = use(OpenPartsContext);
  const [isOpen, setIsOpen] = useState(false);
  const inputRef = useRef<TextInput>(null);
  const refocusing = useLater();
  const isAnimated = useIsLater(1000);

  const add = ({ slug }: ContentCategorySuggestion) => {
    setIsOpen(false);
    onToggle(slug);
    if (parts?.isWaiting()) return; // nobody writes on: this was the last one
    refocusing.run(() => inputRef.current?.focus(), REFOCUS_DELAY);
  };

  return (
    <View style={[styles.area, canAdd && { backgroundColor: colors.panel1 }]}>
      {slugs.length > 0 ? (
        <Entrance isAnimated={isAnimated}>
          <View style={styles.keywords}>
            {slugs.map((slug) => {
              const title = getContentCategoryTitleFromSlug(slug);
              return (
                <Pressable
                  accessibilityLabel={t('removeKeyword', { title })}
                  accessibilityRole="button"
                  hitSlop={TOUCH_MARGIN}
                  key={slug}
                  onPress={() => onToggle(slug)}
                >
                  <ContentCategoryPill>{title}</ContentCategoryPill>
                </Pressable>
              );
            })}
          </View>
        </Entrance>
      ) : null}
      {canAdd ? (
        <Entrance isAnimated={isAnimated} key={changedAt}>
          <ContentCategoryAutocomplete
            allowNewCategory
            excludeSlugs={excludeSlugs}
            id="work-secondary-content-category"
            inputRef={inputRef}
            inputTextSize={isDesktop ? 14 : 16}
            maxHeight={250}
            onChangeOpen={setIsOpen}
            onSelectResult={add}
            open={isOpen}
            placeholder={t('addOtherKeywords')}
            suggestions={suggestions}
          />
        </Entrance>
      ) : null}
    </View>
  );
}

/** What stands in the field from the start does not slide in; what is added later does. */
function Entrance({ isAnimated, children }: { readonly isAnimated: boolean; readonly children: ReactNode }) {
  const [active] = useState(isAnimated);
  return <SlideIn active={active}>{children}</SlideIn>;
}

/** A keyword with an X. Whoever draws it makes it pressable. */
export function ContentCategoryPill({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, { backgroundColor: colors.panel3 }]}>
      <Text size={12}>{children}</Text>
      <XThinIcon color={colors.fg} size={10} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { borderRadius: 10 },
  keywords: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 20, padding: 10 },
  pill: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
