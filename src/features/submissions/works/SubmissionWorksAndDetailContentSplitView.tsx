import { StyleSheet, View } from 'react-native';

import { MeasureView } from '@/ui/controls/MeasureView';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { darkColors } from '@/ui/theme/palette';
import { DarkTheme } from '@/ui/theme/themes';

import { SubmissionDetailContent } from '../detail/SubmissionDetailContent';
import { SubmissionDetailWorks } from './SubmissionDetailWorks';
import type { WorksAndDetailProps } from './SubmissionWorksAndDetailContent';

/** The works of a submission above its details; each part scrolls by itself. */
export function SubmissionWorksAndDetailContentSplitView(props: Omit<WorksAndDetailProps, 'isSidebar'>) {
  const { submission } = props;
  const count = submission.workEntries.length;
  return (
    <DarkTheme>
      <View style={styles.area}>
        <View style={styles.works}>
          <ScrollViewWithContext
            contentContainerStyle={styles.filling}
            id="submission-detail-works-split-scrollview"
            restoreScrollKey={count}
          >
            <MeasureView style={styles.measured}>
              {({ width, height }) => (
                <SubmissionDetailWorks
                  containerHeight={height}
                  containerWidth={width}
                  minCols={3}
                  submission={submission}
                />
              )}
            </MeasureView>
            <View style={styles.worksEnd} />
          </ScrollViewWithContext>
        </View>
        <View style={[styles.panel, count > 0 && styles.shadow]}>
          <ScrollViewWithContext
            contentContainerStyle={styles.details}
            id="submission-detail-content-split-scrollview"
          >
            <SubmissionDetailContent {...props} bg={darkColors.panel2} />
          </ScrollViewWithContext>
        </View>
      </View>
    </DarkTheme>
  );
}

const PANEL_OVERLAP = 24;

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: darkColors.bg },
  works: { height: '35%' },
  filling: { minHeight: '100%' },
  measured: { flex: 1 },
  worksEnd: { height: 50 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    marginTop: -PANEL_OVERLAP,
    borderTopLeftRadius: PANEL_OVERLAP,
    borderTopRightRadius: PANEL_OVERLAP,
    backgroundColor: darkColors.panel2,
  },
  shadow: { boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.3)' },
  details: { paddingBottom: 40 },
});
