import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isGlobalContentCategory } from '@/core/vocabulary/genres';
import { GENRE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { KeywordsField } from './KeywordsField';
import { PrimaryGenreField } from './PrimaryGenreField';
import {
  useWorkContentCategorySuggestions,
  type WorkSuggestionInfo,
} from './useWorkContentCategorySuggestions';
import { WorkContentCategorySuggestions } from './WorkContentCategorySuggestions';

interface EditableWorkContentCategoriesProps extends WorkSuggestionInfo {
  /** All genres and keywords of the work, in order. */
  readonly slugs: readonly string[];
  readonly primarySlug: string | null;
  /** Gets the whole new state after every change. */
  readonly onChange: (slugs: readonly string[], primarySlug: string | null) => void;
}

/** Sets the genre of a work, and then its further keywords. */
export function EditableWorkContentCategories(props: EditableWorkContentCategoriesProps) {
  const { slugs, primarySlug, onChange, ...info } = props;
  const { colors } = useTheme();
  const [keywordsChangedAt, setKeywordsChangedAt] = useState(0);

  const keywords = slugs.filter((slug) => slug !== primarySlug && !isGlobalContentCategory(slug));
  const primaryList = primarySlug ? [primarySlug] : [];
  const genres = useWorkContentCategorySuggestions({
    ...info,
    isForPrimary: true,
    excludeSlugs: primaryList,
  });
  const excludeSlugs = [...primaryList, ...keywords];
  const others = useWorkContentCategorySuggestions({ ...info, isForPrimary: false, excludeSlugs });

  const setPrimary = (slug: string | null) => {
    onChange(slug === primarySlug ? slugs : slugs.filter((other) => other !== primarySlug), slug);
  };
  const toggleKeyword = (slug: string) => {
    const rest = slugs.filter((other) => other !== slug);
    setKeywordsChangedAt(Date.now());
    onChange(slugs.includes(slug) ? rest : [...slugs, slug], primarySlug);
  };

  return (
    <View style={styles.editor}>
      <View style={styles.help}>
        <HelpDocIcon articleId={GENRE_ARTICLE_ID} color={colors.muted} label={t('aboutGenres')} size={16} />
      </View>
      <PrimaryGenreField onChange={setPrimary} slug={primarySlug} suggestions={genres.suggestions} />
      {primarySlug ? null : (
        <SlideIn amount={0} duration={400} paused={genres.loadingProgress < 1} style={styles.proposals}>
          <WorkContentCategorySuggestions onSelect={setPrimary} suggestions={genres.suggestions} />
        </SlideIn>
      )}
      <View style={{ height: primarySlug ? 5 : keywords.length > 0 ? 10 : 0 }} />
      <KeywordsField
        canAdd={primarySlug !== null}
        changedAt={keywordsChangedAt}
        excludeSlugs={excludeSlugs}
        onToggle={toggleKeyword}
        slugs={keywords}
        suggestions={others.suggestions}
      />
      {primarySlug ? (
        <View style={styles.proposals}>
          <WorkContentCategorySuggestions onSelect={toggleKeyword} suggestions={others.suggestions} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { zIndex: 1 }, // the menus reach over what follows
  help: { paddingBottom: 10 },
  proposals: { paddingTop: 10 },
});
