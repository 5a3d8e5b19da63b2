import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { RefreshControl } from '@/platform/RefreshControl';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/theme/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const EDGE = 20;
/** A new message keeps what the member reads in its place, except at the newest end, where it comes into view. */
const KEEP_POSITION = { minIndexForVisible: 0, autoscrollToTopThreshold: 60 };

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
  useImperativeHandle(ref, () => ({
    showNewest: () => listRef.current?.scrollToOffset({ offset: 0, animated: false }),
  }));

  const isFirstLoad = loading && !items;
  const failure =
    error && !isFirstLoad ? (
      <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={onRetry} />
    ) : null;
  return (
    <FlatList
      contentContainerStyle={[styles.content, { paddingBottom: EDGE + extraPaddingTop }]}
      data={items}
      initialNumToRender={20}
      inverted
      keyboardShouldPersistTaps="handled"
      keyExtractor={getKey}
      ListEmptyComponent={loading || error ? null : <NoItems text={noItemsText} />}
      ListFooterComponent={
        isFirstLoad ? (
          <View style={styles.area}>
            <Spinner2 timeout={500} />
          </View>
        ) : isErrorOfOlder ? (
          failure
        ) : null
      }
      ListHeaderComponent={isErrorOfOlder ? null : failure}
      maintainVisibleContentPosition={KEEP_POSITION}
      onEndReached={error ? null : onFetchMore}
      onEndReachedThreshold={2}
      ref={listRef}
      refreshControl={
        <RefreshControl onRefresh={() => onRefresh(0)} refreshing={false} tintColor={colors.veryMuted} />
      }
      // The list turns the parts of a row around unless they are one.
      renderItem={({ item, index }) => <View>{renderItem(item, index)}</View>}
      style={styles.list}
      windowSize={11}
    />
  );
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
