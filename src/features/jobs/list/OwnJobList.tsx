import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { RefreshControl } from '@/platform/RefreshControl';
import { PagedList, type PagedListProps } from '@/ui/lists/PagedList';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';
import { useTheme } from '@/ui/theme/themes';

import { BoardNote } from '../board/BoardNote';

interface OwnJobListProps<TItem> extends Pick<PagedListProps<TItem>, 'keyOf'> {
  readonly id: string;
  readonly list: Pick<PaginatedFetcherResult<TItem>, 'req' | 'fetchMore' | 'refresh'>;
  readonly filters: ReactNode;
  readonly isFiltered: boolean;
  readonly noMatchText: string;
  /** What who has nothing at all reads, and what they can do about it. */
  readonly noneText: string;
  readonly noneAction: ReactNode;
  readonly children: (item: TItem) => ReactElement;
}

/** What a member has on the job board themselves. */
export function OwnJobList<TItem>(props: OwnJobListProps<TItem>) {
  const { id, list, keyOf, filters, isFiltered, noMatchText, noneText, noneAction, children } = props;
  const { colors } = useTheme();
  const { insets, bottomNavHeight } = useNavDimensions();
  const refresh = () => list.refresh();
  const hasNone = !isFiltered && list.req.data?.length === 0;

  return (
    <PagedList
      ListHeaderComponent={<View style={styles.filters}>{hasNone ? null : filters}</View>}
      contentContainerStyle={{ paddingBottom: bottomNavHeight + (insets.bottom || 10) + 20 }}
      empty={
        <View style={styles.empty}>
          {hasNone ? <BoardNote text={noneText}>{noneAction}</BoardNote> : <BoardNote text={noMatchText} />}
        </View>
      }
      id={id}
      keyOf={keyOf}
      keyboardShouldPersistTaps="handled"
      list={list}
      onRetry={refresh}
      refreshControl={
        <RefreshControl
          colors={[colors.semiMuted]}
          onRefresh={refresh}
          refreshing={false}
          tintColor={colors.semiMuted}
        />
      }
    >
      {children}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  filters: { width: '100%', maxWidth: 500, alignSelf: 'center', minHeight: 20, paddingTop: 20 },
  empty: { padding: 10 },
});
