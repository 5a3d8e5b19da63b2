import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { ThemeProvider } from '@/ui/theme/themes';

import { SubmissionDetailContent } from '../detail/SubmissionDetailContent';
import type { WorksAndDetailProps } from './SubmissionWorksAndDetailContent';

interface DetailPanelProps extends WorksAndDetailProps {
  readonly areaHeight: number;
  readonly panelColor: string;
  /** Where the panel's edge stands before it is pulled up. */
  readonly top: number;
  /** How far it is pulled up at first. */
  readonly start: number;
  /** Told how much of the works shows above the panel. */
  readonly onOpenWorks: (height: number) => void;
}

/** The details of a submission, to be pulled up over its works and pushed down again. */
export function DetailPanel(props: DetailPanelProps) {
  const { areaHeight, panelColor, top, start, onOpenWorks, isSidebar, submission } = props;
  const { insets } = useNavDimensions();
  const scrollRef = useRef<ScrollHandle>(null);
  useLayoutEffect(() => {
    if (start > 0) scrollRef.current?.scrollTo({ y: start, animated: false });
  }, [start]);

  return (
    <ThemeProvider type={isSidebar ? 'dark' : 'light'}>
      <ScrollViewWithContext
        id="submission-detail-content-scrollview"
        onScroll={({ nativeEvent }) => onOpenWorks(Math.max(0, top - nativeEvent.contentOffset.y))}
        ref={scrollRef}
        shouldRestoreScroll={false}
        showsVerticalScrollIndicator={false}
        style={StyleSheet.absoluteFill}
      >
        <View style={{ height: top }} />
        <View
          style={[
            styles.panel,
            {
              minHeight: areaHeight - top,
              paddingBottom: 40 + insets.bottom,
              backgroundColor: panelColor,
            },
            submission.workEntries.length > 0 && styles.shadow,
          ]}
        >
          <SubmissionDetailContent {...props} bg={panelColor} />
        </View>
      </ScrollViewWithContext>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  shadow: { boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.3)' },
});
