import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { AI_GENRE } from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';
import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ContentCategoryLink } from './ContentCategoryLink';
import { useWorkContentCategories } from './useWorkContentCategories';
import { WorkDetailItemMoreLink } from './WorkDetailItemMoreLink';

export const WORK_DETAIL_ITEM_COMMENT_BAR_HEIGHT = 42;

interface WorkDetailItemCommentBarProps {
  readonly work: Work;
  readonly onAddComment: (mode: 'text') => void;
}

/** The bar under a work that invites a comment and leads on to photos like it. It fills its host. */
export function WorkDetailItemCommentBar({ work, onAddComment }: WorkDetailItemCommentBarProps) {
  const { colors } = useTheme();
  const { otherSlugs } = useWorkContentCategories({ work });
  const pill = {
    bg: getTransparentColor(colors.bg, 64),
    color: colors.fg,
    height: 24,
    textSize: 11,
    textWeight: 500,
  } as const;
  const bar = [styles.bar, { backgroundColor: getTransparentColor(colors.bg, 128) }];

  return (
    <View style={StyleSheet.absoluteFill}>
      {work.isPrivate || work.deletedDate ? (
        <View style={bar} />
      ) : (
        <Pressable
          accessibilityLabel={t('addComment')}
          accessibilityRole="button"
          hitSlop={{ top: 2 }}
          onPress={() => onAddComment('text')}
          style={bar}
        >
          <Text color={darkColors.fgSemiTranslucent} numberOfLines={1} size={14}>
            {t('addComment')}
          </Text>
        </Pressable>
      )}
      <View style={styles.links}>
        {otherSlugs.includes(AI_GENRE) ? (
          <ContentCategoryLink slug={AI_GENRE}>
            <ContentCategoryFilterPill {...pill} borderColor={colors.transparent} slug={AI_GENRE} />
          </ContentCategoryLink>
        ) : null}
        <WorkDetailItemMoreLink
          {...pill}
          iconSize={10}
          label={t('moreLikeThis')}
          source="workDetailItem"
          work={work}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 20 },
  links: {
    position: 'absolute',
    top: 0,
    right: 10,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    pointerEvents: 'box-none',
  },
});
