import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { TopNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { RefreshControl } from '@/platform/RefreshControl';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { useTheme } from '@/ui/theme/themes';

interface SubmissionEditorPageProps {
  /** Stays where it is while the sections scroll. */
  readonly sidebar: ReactNode;
  readonly scrollRef: Ref<ScrollHandle>;
  readonly onRefresh: () => void;
  readonly children: ReactNode;
}

/** The column of sections, which the member can pull down to load it anew. */
export function SubmissionEditorPage({ sidebar, scrollRef, onRefresh, children }: SubmissionEditorPageProps) {
  const { colors, isMobile } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  return (
    <View style={styles.page}>
      {sidebar ? (
        <View style={[styles.sidebar, { backgroundColor: colors.panel1 }]}>
          <TopNavSpacer subnav={false} />
          <ScrollViewWithContext>
            <View style={{ height: subnavHeight }} />
            {sidebar}
          </ScrollViewWithContext>
        </View>
      ) : null}
      <WindowScrollView
        keyboardShouldPersistTaps="handled"
        ref={scrollRef}
        refreshControl={
          <RefreshControl
            onRefresh={onRefresh}
            progressViewOffset={insets.top + topNavHeight + subnavHeight}
            refreshing={false}
            tintColor={colors.semiMuted}
          />
        }
        style={styles.scroll}
      >
        <ScrollToFocusedInput alignment="top" offset={insets.top + topNavHeight + subnavHeight + 40} />
        <View style={[styles.column, !isMobile && styles.besideFrames]}>
          <TopNavSpacer />
          {children}
        </View>
        <KeyboardSpacer />
      </WindowScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  sidebar: { width: 340 },
  scroll: { flex: 1 },
  column: { paddingBottom: 100 },
  besideFrames: { paddingHorizontal: 15 },
});
