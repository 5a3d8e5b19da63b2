import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { BottomNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';

interface DiscoverPageProps {
  readonly id: string;
  /** Tells what is there: the place in a list comes back when as much of the same list does. */
  readonly restoreScrollKey: string;
  readonly onRefresh: () => void;
  /** Told how far the page is scrolled. */
  readonly onScroll?: (offset: number) => void;
  readonly children: ReactNode;
}

/** All that scrolls on a screen of people; pulled down, it loads anew. */
export function DiscoverPage(props: DiscoverPageProps) {
  const { id, restoreScrollKey, onRefresh, onScroll, children } = props;
  const { insets } = useNavDimensions();
  // A page that loads anew begins at its top, and no scrolling tells so.
  const begin = useEffectEvent(() => onScroll?.(0));
  useEffect(() => begin(), []);

  return (
    <WindowScrollView
      id={id}
      keyboardShouldPersistTaps="handled"
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      refreshControl={<PullToRefresh onRefresh={onRefresh} progressViewOffset={insets.top} />}
      restoreScrollKey={restoreScrollKey}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      showKeyboardSpacer
      showRestoredScrollHeight
    >
      <ScrollViewObserver>{children}</ScrollViewObserver>
      <BottomNavSpacer />
      <View style={{ height: 10 }} />
    </WindowScrollView>
  );
}
