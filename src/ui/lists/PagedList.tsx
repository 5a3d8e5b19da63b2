import { type ReactElement, type ReactNode, use } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContentModalFlatList } from '@/ui/dialogs/ContentModal';
import { SheetDragContext } from '@/ui/dialogs/SheetScrollView';
import { NiceError } from '@/ui/loading/NiceError';
import type { ScrollContextProps } from '@/ui/scrolling/createScrollViewWithContext';
import { FlatListWithContext } from '@/ui/scrolling/FlatListWithContext';
import { useTheme } from '@/ui/theme/themes';

import { NoResults } from './NoResults';
import type { PaginatedFetcherResult } from './usePaginatedFetcher';

/** How it scrolls and what stands above the rows is the caller's; the rest follows the pages. */
type ScrollProps<TItem> = Omit<
  FlatListProps<TItem> & ScrollContextProps,
  | 'children'
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onEndReached'
>;

export interface PagedListProps<TItem> extends ScrollProps<TItem> {
  readonly list: Pick<PaginatedFetcherResult<TItem>, 'req' | 'fetchMore' | 'isReadAgain'>;
  readonly keyOf: (item: TItem) => string | number;
  /** What a list without items says. */
  readonly empty?: ReactNode;
  /** In place of asking for the failed page again. */
  readonly onRetry?: () => unknown;
  /** A failed page hides the rows that are there until it has come. */
  readonly hidesRowsOnError?: boolean;
  readonly children: (item: TItem) => ReactElement | null;
}

/** A scrolling list that loads page by page, on a screen or in a sheet. */
export function PagedList<TItem>(props: PagedListProps<TItem>) {
  const { list, keyOf, empty, onRetry, hidesRowsOnError, children, ...scrollProps } = props;
  const { data, loading, error } = list.req;
  const List = use(SheetDragContext) ? ContentModalFlatList : FlatListWithContext;
  const failure = error && !loading ? <PageError error={error} onRetry={onRetry ?? list.fetchMore} /> : null;

  const emptyList =
    typeof empty === 'string' ? <NoResults text={empty} /> : <EmptyContent>{empty}</EmptyContent>;

  const rows = error && hidesRowsOnError ? null : data;
  // What the caller put above the rows, such as a search box, stays while they load.
  if (!rows && !scrollProps.ListHeaderComponent) {
    return <View style={styles.center}>{failure ?? <Spinner2 timeout={500} />}</View>;
  }
  return (
    <List
      initialNumToRender={10}
      onEndReachedThreshold={2}
      restoreScrollKey={data?.length}
      showsVerticalScrollIndicator={false}
      windowSize={5}
      {...scrollProps}
      data={rows ?? []}
      keyExtractor={(item) => String(keyOf(item))}
      ListEmptyComponent={loading || failure || !rows ? null : emptyList}
      ListFooterComponent={loading ? <PageSpinner /> : failure}
      onEndReached={(loading && !list.isReadAgain) || failure ? undefined : list.fetchMore}
      renderItem={({ item }) => children(item)}
    />
  );
}

/** The list hands it properties that a fragment can't take. */
function EmptyContent({ children }: { readonly children: ReactNode }) {
  return children;
}

function PageError({ error, onRetry }: { readonly error: Error; readonly onRetry: () => unknown }) {
  const { colors } = useTheme();
  return <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={onRetry} />;
}

function PageSpinner() {
  return (
    <View style={styles.spinner}>
      <Spinner2 />
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  spinner: { height: 100, justifyContent: 'center' },
});
