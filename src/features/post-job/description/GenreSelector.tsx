import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import {
  type CategoryLists,
  useContentCategoryFollowSuggestionsWithTrendCountLoggedOut,
  useContentCategorySuggestionsWithTrendCount,
} from '@/features/photos/genres/useContentCategorySuggestionsWithTrendCount';
import { useTopApprovedGenresFetcher } from '@/features/photos/genres/useTopApprovedGenresFetcher';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GenrePillList } from './GenrePillList';

interface GenreChoiceProps {
  /** The chosen ones, in the order they were tapped. */
  readonly genres: readonly string[];
  /** Never offered. */
  readonly excludeGenres?: readonly string[];
  readonly onChange: (genres: readonly string[]) => void;
  /** Told once, when there is something to choose from. */
  readonly onLoaded?: () => void;
}

interface GenreSelectorProps extends GenreChoiceProps {
  /** Whose works tell which genres come first. */
  readonly forProfile: Pick<Profile, 'slug'> | null;
  readonly referringProfileSlug?: string | null;
}

/** Chooses genres, headed by those that suit a profile. */
export function GenreSelector({ forProfile, referringProfileSlug = null, ...choice }: GenreSelectorProps) {
  return forProfile ? (
    <ProfileGenreSelector
      {...choice}
      forProfileSlug={forProfile.slug}
      referringProfileSlug={referringProfileSlug}
    />
  ) : (
    <TopGenreSelector {...choice} />
  );
}

interface ProfileGenreSelectorProps extends GenreChoiceProps {
  readonly forProfileSlug: string;
  readonly referringProfileSlug: string | null;
}

function ProfileGenreSelector(props: ProfileGenreSelectorProps) {
  const { forProfileSlug, referringProfileSlug, ...choice } = props;
  const { req: topCatsReq } = useTopApprovedGenresFetcher();
  const { data } = useContentCategorySuggestionsWithTrendCount({
    topCatsReq,
    forProfileSlug,
    referringProfileSlug,
    excludeGenres: choice.excludeGenres,
  });
  return <GenreSections {...choice} lists={data} />;
}

function TopGenreSelector(choice: GenreChoiceProps) {
  const { req: topCatsReq } = useTopApprovedGenresFetcher();
  const { data } = useContentCategoryFollowSuggestionsWithTrendCountLoggedOut({
    topCatsReq,
    excludeGenres: choice.excludeGenres,
  });
  return <GenreSections {...choice} lists={data} />;
}

interface GenreSectionsProps extends GenreChoiceProps {
  readonly lists: CategoryLists | null;
}

function GenreSections({ lists, genres, onChange, onLoaded }: GenreSectionsProps) {
  const isReady = lists !== null;
  const wasReady = useRef(false);
  const reportReady = useEffectEvent(() => {
    if (!wasReady.current) onLoaded?.();
    wasReady.current = true;
  });
  useEffect(() => {
    if (isReady) reportReady();
  }, [isReady]);
  if (!lists) return null;

  const { suggestedCats, topCats, sensitiveCats } = lists;
  const toggle = (slug: string) => {
    onChange(genres.includes(slug) ? genres.filter((genre) => genre !== slug) : [...genres, slug]);
  };
  const renderSection = (title: string, categories: readonly ContentCategoryWithTrendCount[]) => (
    <GenreSection categories={categories} genres={genres} onToggle={toggle} title={title} />
  );
  const hasSuggestions = Boolean(suggestedCats?.length);

  return (
    <View style={[styles.sections, hasSuggestions && styles.belowGap]}>
      {suggestedCats?.length ? renderSection(t('suggestedForYouTitle'), suggestedCats) : null}
      {renderSection(t(hasSuggestions ? 'moreGenres' : 'topGenres'), topCats)}
      {sensitiveCats.length ? renderSection(t('sensitiveGenres'), sensitiveCats) : null}
    </View>
  );
}

interface GenreSectionProps {
  readonly title: string;
  readonly categories: readonly ContentCategoryWithTrendCount[];
  readonly genres: readonly string[];
  readonly onToggle: (slug: string) => void;
}

function GenreSection({ title, categories, genres, onToggle }: GenreSectionProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" color={colors.semiMuted} size={14}>
        {title}
      </Text>
      <GenrePillList onSelect={onToggle} selectedSlugs={genres} slugs={categories.map(({ slug }) => slug)} />
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20 },
  belowGap: { paddingTop: 10 },
  section: { gap: 10 },
});
