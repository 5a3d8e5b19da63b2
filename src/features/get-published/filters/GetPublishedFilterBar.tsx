import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isApprovedGenre } from '@/core/vocabulary/genres';
import { getMediums } from '@/core/vocabulary/mediums';
import { GenreFilterPill } from '@/features/photos/genres/GenreFilterPill';
import {
  countGetPublishedFilters,
  defaultGetPublishedFilters,
  type GetPublishedFilters,
} from '@/navigation/paths/getPublishedFilters';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill } from '@/ui/controls/FilterPill';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SearchInputModal } from './SearchInputModal';

interface GetPublishedFilterBarProps {
  readonly filters: GetPublishedFilters;
  readonly paddingLeft: number;
  /** Behind the pills that are off. */
  readonly inactiveFilterBg?: string;
  readonly onChange: (filters: GetPublishedFilters) => void;
}

/** The pills that choose which calls are listed. */
export function GetPublishedFilterBar(props: GetPublishedFilterBarProps) {
  const { filters, paddingLeft, inactiveFilterBg, onChange } = props;
  const { refreshKey, genre, medium, free, proOnly, sort, search } = filters;
  const { colors, invertedColors } = useTheme();
  const [isSearching, , openSearch, closeSearch] = useToggleState(false);
  const change = (changes: Partial<GetPublishedFilters>) => onChange({ ...filters, ...changes });
  const toggleSort = (toggled: typeof sort) => change({ sort: sort === toggled ? null : toggled });

  return (
    <>
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: paddingLeft }}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        <FilterBarWrapper
          filtersActive={countGetPublishedFilters(filters) > 0}
          onClear={() => onChange({ ...defaultGetPublishedFilters, refreshKey })}
        >
          <View style={styles.pills}>
            <Pill>
              <GenreFilterPill
                fetcherEnabled={refreshKey !== null}
                inactiveBg={inactiveFilterBg}
                onChange={(slug) => change({ genre: isApprovedGenre(slug) ? slug : null })}
                selectedGenre={genre}
              />
            </Pill>
            <Pill>
              <FilterPill
                inactiveBg={inactiveFilterBg}
                label={medium ? undefined : t('medium')}
                onChange={(chosen: typeof medium) => change({ medium: chosen })}
                options={[{ value: null, label: t('anyMedium') }, ...getMediums()]}
                selectPrompt={t('selectAMedium')}
                value={medium}
              />
            </Pill>
            <Pill>
              <FilterPill
                inactiveBg={inactiveFilterBg}
                label={t('freeToSubmit')}
                onChange={(isFree) => change({ free: isFree })}
                value={free === true}
              />
            </Pill>
            <Pill>
              <FilterPill
                inactiveBg={inactiveFilterBg}
                onChange={(isProOnly) => change({ proOnly: isProOnly })}
                value={proOnly === true}
              >
                {(active) => (
                  <Text color={active ? invertedColors.fg : colors.offFg} size={14} weight={500}>
                    <T components={[{ component: Text, props: { weight: 600 } }]} id="proOnlyComponent" />
                  </Text>
                )}
              </FilterPill>
            </Pill>
            <Pill minWidth={170}>
              <FilterPill
                inactiveBg={inactiveFilterBg}
                label={t('bestSocialScore')}
                onChange={() => toggleSort('socialScore')}
                value={sort === 'socialScore'}
              />
            </Pill>
            <Pill minWidth={140}>
              <FilterPill
                inactiveBg={inactiveFilterBg}
                label={t('closingSoon')}
                onChange={() => toggleSort('closeDate')}
                value={sort === 'closeDate'}
              />
            </Pill>
            <Pill>
              <FilterPill
                active={search !== null}
                iconComponent={SearchIcon2}
                inactiveBg={inactiveFilterBg}
                label={search ?? t('search')}
                onChange={openSearch}
              />
            </Pill>
          </View>
        </FilterBarWrapper>
      </ScrollView>
      {isSearching ? (
        <SearchInputModal
          initialSearch={search}
          onClose={closeSearch}
          onSearch={(text) => change({ search: text })}
        />
      ) : null}
    </>
  );
}

function Pill({ minWidth = 120, children }: { readonly minWidth?: number; readonly children: ReactNode }) {
  return <View style={{ minWidth }}>{children}</View>;
}

const styles = StyleSheet.create({ pills: { flexDirection: 'row', gap: 10 } });
