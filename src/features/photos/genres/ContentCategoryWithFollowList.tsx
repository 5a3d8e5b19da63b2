import { StyleSheet, View } from 'react-native';

import { distinctBy } from '@/core/lists';
import { getOwn } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ContentCategoryWithFollowCard } from './ContentCategoryWithFollowCard';
import { useContentCategoriesFollowed } from './useContentCategoriesFollowed';
import { useHeroWorksForContentCategories } from './useHeroWorksForContentCategories';

type Categories = readonly ContentCategoryWithTrendCount[];

interface ContentCategoryWithFollowListProps {
  readonly topCats: Categories;
  readonly sensitiveCats: Categories;
  readonly suggestedCats?: Categories | null;
  /** Two columns; a wide window has them by itself. */
  readonly columns?: boolean;
  readonly buttonStyle?: ButtonStyle;
  readonly onSelect?: (slug: string) => void;
}

/** Genres to follow: those that suit the member, the busy ones, and the sensitive ones. */
export function ContentCategoryWithFollowList(props: ContentCategoryWithFollowListProps) {
  const { topCats, sensitiveCats, suggestedCats, buttonStyle, onSelect } = props;
  const { isDesktop } = useTheme();
  const hasColumns = props.columns ?? Boolean(isDesktop);

  const all = distinctBy([...topCats, ...sensitiveCats, ...(suggestedCats ?? [])], ({ slug }) => slug);
  const { followedSet, follow, unfollow } = useContentCategoriesFollowed(all);
  const heroWorks = useHeroWorksForContentCategories({ slugs: all.map(({ slug }) => slug) });

  const renderCards = (categories: Categories) => (
    <View style={styles.cards}>
      {categories.map(({ slug, postsPerMonth }, index) => (
        <View
          key={slug}
          style={[styles.card, hasColumns && styles.half, hasColumns && index % 2 === 0 && styles.left]}
        >
          <ContentCategoryWithFollowCard
            buttonStyle={buttonStyle}
            followed={followedSet[slug] === true}
            heroWork={getOwn(heroWorks, slug)}
            onFollow={follow}
            onSelect={onSelect}
            onUnfollow={unfollow}
            postsPerMonth={postsPerMonth}
            slug={slug}
          />
        </View>
      ))}
    </View>
  );

  return (
    <View>
      {suggestedCats?.length ? (
        <View style={styles.section}>
          <Heading>{t('suggestedForYouTitle')}</Heading>
          {renderCards(suggestedCats)}
        </View>
      ) : null}
      <Heading>{suggestedCats?.length ? t('moreGenres') : t('topGenres')}</Heading>
      {renderCards(topCats)}
      <View style={styles.lastSection}>
        <Heading>{t('sensitiveGenres')}</Heading>
        {renderCards(sensitiveCats)}
      </View>
    </View>
  );
}

function Heading({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Text accessibilityRole="header" color={colors.semiMuted} size={14} style={styles.heading} weight={500}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 20 },
  lastSection: { paddingVertical: 20 },
  heading: { paddingBottom: 20 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  card: { width: '100%', paddingBottom: 15 },
  half: { width: '47%' },
  left: { marginRight: '6%' },
});
