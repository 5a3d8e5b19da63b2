import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { GetPublishedSponsoredSectionContent } from '@/features/calls/sponsored/GetPublishedSponsoredSectionContent';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { ResultGrid } from '../list/ResultGrid';
import { useSponsoredApart } from '../list/useSponsoredApart';
import { SponsoredStripBox } from '../sponsored/SponsoredStripBox';
import { type GenreSectionProps, useGenreCallsFetcher } from './useGenreCallsFetcher';

interface SpecializingSectionProps extends GenreSectionProps {
  /** Told how many calls the section lists, as soon as that is known. */
  readonly onCount: (count: number) => void;
}

/** Calls that are mainly about the genre. */
export function SpecializingSection({ filters, genre, paddingLeft, onCount }: SpecializingSectionProps) {
  const { isDesktop } = useTheme();
  const { req, refresh } = useGenreCallsFetcher({ filters, genre, section: 'specialized' });
  const { sponsored, others } = useSponsoredApart(req.data, filters.sort !== null);
  useScrollViewObserverForceVisibilityCheck(req.data);

  const count = others?.length ?? null;
  const tellCount = useEffectEvent(onCount);
  useEffect(() => {
    if (count !== null) tellCount(count);
  }, [count]);

  return (
    <>
      {sponsored.length > 0 ? (
        <View style={styles.section}>
          <SponsoredStripBox>
            <GetPublishedSponsoredSectionContent isVisible paddingLeft={paddingLeft} sponsored={sponsored} />
          </SponsoredStripBox>
        </View>
      ) : null}
      {others?.length || req.error ? (
        <View style={styles.section}>
          <GetPublishedSectionTitle
            paddingLeft={paddingLeft}
            title={t('specializingInGenre', { genre: getContentCategoryTitleFromSlug(genre) })}
          />
          <View style={styles.results}>
            <ResultGrid
              filters={filters}
              groupId="get-published-genre-specializing"
              id={`specializing-${genre}`}
              onRetry={refresh}
              paddingLeft={paddingLeft}
              req={{ ...req, data: others }}
              showGenre={false}
              showLevel={Boolean(isDesktop) || !filters.sort}
            />
          </View>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ section: { paddingBottom: 40 }, results: { paddingTop: 15 } });
