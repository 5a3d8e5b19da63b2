import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';
import { useToggleState } from '@/ui/controls/useToggleState';

import { ContentCategoryLink } from '../item/ContentCategoryLink';
import { useWorkContentCategories } from '../item/useWorkContentCategories';
import { ContentCategorySmallCard } from './ContentCategorySmallCard';

const SHORT_LIST = 6;
const pill = { height: 20, textSize: 11 };
/** The rows of pills stand as far apart as fingers need. */
const PILL_SLOP = { top: 12, bottom: 12 };

/** The genres of a work, each of which leads to its feed. */
export function WorkDetailContentCategories({ work }: { readonly work: Work }) {
  const { primarySlug, otherSlugs, primaryCategory } = useWorkContentCategories({ work, fetchInfo: true });
  const [isExpanded, toggleExpanded] = useToggleState(false);
  if (!primarySlug && otherSlugs.length === 0) return null;

  const hiddenCount = otherSlugs.length - SHORT_LIST;
  return (
    <View style={styles.genres}>
      {primarySlug ? <ContentCategorySmallCard category={primaryCategory} slug={primarySlug} /> : null}
      {otherSlugs.length > 0 ? (
        <View style={styles.pills}>
          {(isExpanded ? otherSlugs : otherSlugs.slice(0, SHORT_LIST)).map((slug) => (
            <ContentCategoryLink hitSlop={PILL_SLOP} key={slug} slug={slug}>
              <ContentCategoryFilterPill {...pill} slug={slug} />
            </ContentCategoryLink>
          ))}
          {hiddenCount > 0 ? (
            <Pressable
              accessibilityRole="button"
              aria-expanded={isExpanded}
              hitSlop={PILL_SLOP}
              onPress={toggleExpanded}
            >
              <ContentCategoryFilterPill {...pill}>
                {isExpanded ? t('showLess') : t('countMore', { count: hiddenCount })}
              </ContentCategoryFilterPill>
            </Pressable>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  genres: { gap: 12, paddingHorizontal: 15, paddingVertical: 15 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 24, paddingVertical: 8 },
});
