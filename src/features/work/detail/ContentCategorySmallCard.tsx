import { StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import { useContentCategoriesFollowed } from '@/features/photos/genres/useContentCategoriesFollowed';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ContentCategoryLink } from '../item/ContentCategoryLink';

interface ContentCategorySmallCardProps {
  readonly slug: string;
  /** Null until the counts are there. */
  readonly category: ContentCategoryWithTrendCount | null;
}

/** A genre with how busy it is and a follow button. */
export function ContentCategorySmallCard({ slug, category }: ContentCategorySmallCardProps) {
  const { colors } = useTheme();
  const { followedSet, follow, unfollow } = useContentCategoriesFollowed(category);
  const isFollowed = followedSet[slug] === true;

  return (
    <View style={[styles.card, { backgroundColor: colors.panel1 }]}>
      <ContentCategoryLink slug={slug} style={styles.link}>
        <View style={styles.title}>
          <Text numberOfLines={1} size={14} style={styles.titleText} weight={500}>
            {getContentCategoryTitleFromSlug(slug)}
          </Text>
          <ChevronRightIcon color={colors.semiMuted} size={10} />
        </View>
        {category ? (
          <Text color={colors.semiMuted} size={11}>
            {category.postsPerMonth ? `${formatCount(category.postsPerMonth)} posts / mo` : ' '}
          </Text>
        ) : null}
      </ContentCategoryLink>
      {category ? (
        <View style={styles.follow}>
          <SimpleButton
            accessibilityLabel={`${t(isFollowed ? 'followed' : 'follow')}: ${getContentCategoryTitleFromSlug(slug)}`}
            color={isFollowed ? colors.muted : undefined}
            height={32}
            onPress={() => (isFollowed ? unfollow(slug) : follow(slug))}
            style="outline"
            textSize={13}
          >
            {t(isFollowed ? 'followed' : 'follow')}
          </SimpleButton>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', minHeight: 52, borderRadius: 10, paddingRight: 10 },
  link: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  titleText: { flexShrink: 1 },
  follow: { width: 100 },
});
