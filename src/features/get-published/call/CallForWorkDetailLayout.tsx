import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { FOOTER_HEIGHT } from './CallForWorkDetailMobileFooter';

/** Of the free place above a call's words: width to height. */
export const PICTURE_ASPECT_RATIO = 2.5;

interface CallForWorkDetailLayoutProps {
  readonly categoryContent: ReactNode;
  readonly coversContent: ReactNode;
  readonly heroContent: ReactNode;
  /** Null while it is loading. */
  readonly guidelinesContent: ReactNode;
  readonly moreCallsForWorkContent: ReactNode;
}

/** Places the blocks of a call's page. */
export function CallForWorkDetailLayout(props: CallForWorkDetailLayoutProps) {
  const { categoryContent, coversContent, heroContent, guidelinesContent, moreCallsForWorkContent } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();

  return (
    <View style={{ paddingBottom: bottom + FOOTER_HEIGHT }}>
      {heroContent}
      <View style={styles.picture} />
      {categoryContent}
      {coversContent ? <View style={styles.covers}>{coversContent}</View> : null}
      {guidelinesContent ?? (
        <View style={styles.loading}>
          <Spinner2 timeout={500} />
        </View>
      )}
      {guidelinesContent && moreCallsForWorkContent ? (
        <ScrollViewObservedItem id="call-detail-more-calls" threshold={1}>
          {(isVisible, viewRef) => (
            <View
              collapsable={false}
              ref={viewRef}
              style={[styles.moreCalls, { backgroundColor: colors.panel1 }]}
            >
              {isVisible ? moreCallsForWorkContent : null}
            </View>
          )}
        </ScrollViewObservedItem>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: PICTURE_ASPECT_RATIO },
  covers: { height: 170 },
  loading: { height: 150, alignItems: 'center', justifyContent: 'center' },
  moreCalls: { minHeight: 270 },
});
