import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { EmptyTab } from '@/ui/lists/EmptyTab';
import { PagedList, type PagedListProps } from '@/ui/lists/PagedList';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';

interface OwnJobListProps<TItem> extends Pick<PagedListProps<TItem>, 'keyOf'> {
  readonly id: string;
  readonly list: Pick<PaginatedFetcherResult<TItem>, 'req' | 'fetchMore' | 'isReadAgain' | 'refresh'>;
  /** Stands above the filters, and stays without them. */
  readonly header?: ReactNode;
  readonly filters: ReactNode;
  readonly isFiltered: boolean;
  readonly noMatchText: string;
  /** What who has nothing at all reads, and what they can do about it. */
  readonly noneText: string;
  readonly noneAction: ReactNode;
  /** Starts the list anew, where loading it again is not enough. */
  readonly onRefresh?: () => void;
  readonly children: (item: TItem) => ReactElement;
}

/** A list of what concerns the member on the job board: their posts and applications, and who applied. */
export function OwnJobList<TItem>(props: OwnJobListProps<TItem>) {
  const { id, list, keyOf, header, filters, isFiltered, noMatchText, noneText, noneAction, children } = props;
  const { insets, bottomNavHeight } = useNavDimensions();
  const refresh = () => void list.refresh();
  const hasNone = !isFiltered && list.req.data?.length === 0;

  return (
    <PagedList
      ListHeaderComponent={
        <View style={styles.filters}>
          {header}
          {hasNone ? null : filters}
        </View>
      }
      contentContainerStyle={{ paddingBottom: bottomNavHeight + (insets.bottom || 10) + 20 }}
      empty={
        <View style={styles.empty}>
          {hasNone ? <EmptyTab text={noneText}>{noneAction}</EmptyTab> : <EmptyTab text={noMatchText} />}
        </View>
      }
      id={id}
      keyOf={keyOf}
      keyboardShouldPersistTaps="handled"
      list={list}
      onRetry={refresh}
      refreshControl={<PullToRefresh onRefresh={props.onRefresh ?? refresh} />}
    >
      {children}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  filters: { width: '100%', maxWidth: 500, alignSelf: 'center', minHeight: 20, paddingTop: 20 },
  empty: { padding: 10 },
});
