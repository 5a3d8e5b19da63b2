import { type ReactElement, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import { RefreshControl } from '@/platform/RefreshControl';
import { useScreenReader } from '@/platform/screenReader';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { KEEP_ROWS } from '@/ui/scrolling/FlatListWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const EDGE = 20;
/** Who is so close to the newest end sees what comes. */
const NEAR_END = 60;
/** A new message keeps what the member reads in its place, except at the newest end, where it comes into view. */
const KEEP_POSITION = { minIndexForVisible: 0, autoscrollToTopThreshold: NEAR_END };
const KEEP_READ_POSITION = { minIndexForVisible: 0 };

export interface ChatListHandle {
  readonly showNewest: () => void;
}

interface ChatListProps<TItem> {
  readonly ref?: Ref<ChatListHandle>;
  /** The newest first; null until they are loaded. */
  readonly items: readonly TItem[] | null;
  /** A row that was drawn before is drawn again only when it is not memoised. */
  readonly renderItem: (item: TItem, index: number) => ReactElement | null;
  readonly getKey: (item: TItem) => string;
  readonly noItemsText: string;
  readonly loading: boolean;
  readonly error: Error | null;
  /** The error is that of older items. Any other one stands where new items come. */
  readonly isErrorOfOlder: boolean;
  /** Loads older items. */
  readonly onFetchMore: () => void;
  /** Loads again from the newest on. */
  readonly onRefresh: (offset: 0) => unknown;
  /** Repeats the load that failed. */
  readonly onRetry: () => void;
  /** Room above the oldest item, for what the owner lays over the list. */
  readonly extraPaddingTop?: number;
}

/** A chat: the newest item stands at the bottom, older ones load above without moving what is read. */
export function ChatList<TItem>({ ref, ...props }: ChatListProps<TItem>) {
  const { items, renderItem, getKey, noItemsText, loading, error, onFetchMore, onRefresh, onRetry } = props;
  const { isErrorOfOlder, extraPaddingTop = 0 } = props;
  const { colors } = useTheme();
  const listRef = useRef<FlatList<TItem>>(null);
  const isReadAloud = useScreenReader();
  const ownOrder = useReadingOrder(listRef);
  const refreshRef = useLatestRef(onRefresh); // a new one draws no row again
  useImperativeHandle(ref, () => ({
    showNewest: () =>
      isReadAloud ? ownOrder.showEnd() : listRef.current?.scrollToOffset({ offset: 0, animated: false }),
  }));

  const isFirstLoad = loading && !items;
  const failure =
    error && !isFirstLoad ? (
      <NiceError buttonLabel={t('retry')} error={error} onButtonPress={onRetry} />
    ) : null;
  const oldEnd = isFirstLoad ? (
    <View style={styles.area}>
      <Spinner2 timeout={500} />
    </View>
  ) : isErrorOfOlder ? (
    failure
  ) : null;
  const newEnd = isErrorOfOlder ? null : failure;
  const fetchOlder = error ? null : onFetchMore;
  const isEmpty = !items?.length && !loading && !error;
  const common = {
    ...KEEP_ROWS,
    keyboardShouldPersistTaps: 'handled',
    keyExtractor: getKey,
    ListEmptyComponent: isEmpty ? <NoItems text={noItemsText} /> : null,
    ref: listRef,
    refreshControl: (
      <RefreshControl
        onRefresh={() => refreshRef.current(0)}
        refreshing={false}
        tintColor={colors.veryMuted}
      />
    ),
    style: styles.list,
  } as const;

  if (isReadAloud) {
    const count = items?.length ?? 0;
    return (
      <FlatList
        {...common}
        contentContainerStyle={[styles.content, { paddingTop: extraPaddingTop, paddingBottom: EDGE }]}
        data={items && [...items].reverse()}
        initialNumToRender={count}
        key="read aloud"
        ListFooterComponent={newEnd}
        ListHeaderComponent={oldEnd}
        maintainVisibleContentPosition={KEEP_READ_POSITION}
        onContentSizeChange={ownOrder.keepEnd}
        onScroll={ownOrder.noteEnd}
        onStartReached={() => ownOrder.hasStarted() && fetchOlder?.()}
        renderItem={({ item, index }) => renderItem(item, count - 1 - index)}
      />
    );
  }
  return (
    <FlatList
      {...common}
      contentContainerStyle={[styles.content, { paddingBottom: EDGE + extraPaddingTop }]}
      data={items}
      initialNumToRender={20}
      inverted
      ListFooterComponent={oldEnd}
      ListHeaderComponent={newEnd}
      maintainVisibleContentPosition={KEEP_POSITION}
      onEndReached={fetchOlder}
      onEndReachedThreshold={2}
      // The list turns the parts of a row around unless they are one.
      renderItem={({ item, index }) => <View>{renderItem(item, index)}</View>}
      windowSize={11}
    />
  );
}

/**
 * A screen reader takes the rows as they are laid out: turned around, a chat would be read backwards. So its oldest row comes
 * first, and the list sees to it that the newest stay in sight.
 */
function useReadingOrder<TItem>(listRef: RefObject<FlatList<TItem> | null>) {
  const stateRef = useRef({ isAtEnd: true, hasStarted: false });
  // The list itself only guesses where the end of rows is that it has not measured.
  const showEnd = () =>
    (listRef.current?.getNativeScrollRef() as ScrollView | null)?.scrollToEnd({ animated: false });
  return {
    showEnd,
    hasStarted: () => stateRef.current.hasStarted,
    keepEnd: () => {
      if (stateRef.current.isAtEnd) showEnd();
    },
    noteEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const rest = contentSize.height - layoutMeasurement.height - contentOffset.y;
      stateRef.current = { isAtEnd: rest < NEAR_END, hasStarted: true };
    },
  };
}

function NoItems({ text }: { readonly text: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.area}>
      <Text center color={colors.veryMuted} size={18} weight={500}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: EDGE },
  area: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
});
