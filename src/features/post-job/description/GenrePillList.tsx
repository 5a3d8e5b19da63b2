import { Pressable, StyleSheet, View } from 'react-native';

import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';

const HEIGHT = 30;
/** A thumb needs 44. */
const TOUCH_MARGIN = (44 - HEIGHT) / 2;

interface GenrePillListProps {
  readonly slugs: readonly string[];
  readonly selectedSlugs?: readonly string[];
  /** Without it the pills only show. */
  readonly onSelect?: (slug: string) => void;
}

export function GenrePillList({ slugs, selectedSlugs = [], onSelect }: GenrePillListProps) {
  return (
    <View style={styles.list}>
      {slugs.map((slug) => {
        const selected = selectedSlugs.includes(slug);
        const pill = <ContentCategoryFilterPill active={selected} height={HEIGHT} showEmoji slug={slug} />;
        return onSelect ? (
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={selected}
            hitSlop={{ top: TOUCH_MARGIN, bottom: TOUCH_MARGIN, right: 5 }}
            key={slug}
            onPress={() => onSelect(slug)}
            style={[styles.pill, styles.pressable]}
          >
            {pill}
          </Pressable>
        ) : (
          <View key={slug} style={styles.pill}>
            {pill}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  pill: { marginRight: 5, marginBottom: 5 },
  pressable: { marginBottom: 2 * TOUCH_MARGIN },
});
