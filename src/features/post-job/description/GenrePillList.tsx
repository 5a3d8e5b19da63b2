import { Pressable, StyleSheet, View } from 'react-native';

import { ContentCategoryFilterPill } from '@/features/feed/ContentCategoryFilterPill';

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
        const pill = <ContentCategoryFilterPill active={selected} height={30} showEmoji slug={slug} />;
        return onSelect ? (
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={selected}
            hitSlop={{ top: 2, bottom: 3, right: 5 }}
            key={slug}
            onPress={() => onSelect(slug)}
            style={styles.pill}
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
});
