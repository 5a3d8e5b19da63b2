import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import type { WorkFeedHandle } from '@/features/feed/WorkFeed';
import { getLayout } from '@/platform/measure';
import type { ScrollHandle, Size } from '@/ui/scrolling/ScrollContext';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { DetailPanel } from './DetailPanel';
import { getWorksDefaultScrollHeight, getWorksMaxScrollHeight } from './getWorksScrollHeights';
import { SubmissionDetailWorks } from './SubmissionDetailWorks';
import type { WorksAndDetailProps } from './SubmissionWorksAndDetailContent';
import { WorksWindow } from './WorksWindow';

/** The works of a submission, and its details on a panel that is pulled up over them. */
export function SubmissionWorksAndDetailContentOverlapping(props: WorksAndDetailProps) {
  const [area, areaProps] = useFirstSize();
  // Once works were added or removed, their height is another one.
  const key = props.submission.workEntries.length;
  return (
    <View {...areaProps} style={[styles.filling, { backgroundColor: getPanelColors(props).bg }]}>
      {area ? <Layers {...props} area={area} key={key} /> : null}
    </View>
  );
}

function Layers({ area, ...props }: WorksAndDetailProps & { readonly area: Size }) {
  const { submission } = props;
  const count = submission.workEntries.length;
  const top = getWorksMaxScrollHeight(area.height, count);
  const start = getWorksDefaultScrollHeight(area.height, count);

  const worksRef = useRef<ScrollHandle>(null);
  const feedRef = useRef<WorkFeedHandle>(null);
  const [content, contentProps] = useFirstSize();
  /** How much of the works shows above the panel. */
  const [openHeight, setOpenHeight] = useState(top - start);
  const panelColor = getPanelColors(props).panel;

  return (
    <View style={[styles.filling, { opacity: content ? 1 : 0 }]}>
      <DarkTheme>
        <ScrollViewWithContext
          contentContainerStyle={content && { minHeight: content.height + area.height }}
          id="submission-detail-works-scrollview"
          ref={worksRef}
          scrollEnabled={false}
          shouldRestoreScroll={false}
          showsVerticalScrollIndicator={false}
          style={[styles.layer, { backgroundColor: darkColors.bg }]}
        >
          <View {...contentProps} style={isOver(submission) && styles.over}>
            {count > 0 ? (
              <>
                <SubmissionDetailWorks
                  containerHeight={area.height}
                  containerWidth={area.width}
                  feedRef={feedRef}
                  submission={submission}
                />
                <View style={styles.worksEnd} />
              </>
            ) : (
              <NoWorks height={top + 30} />
            )}
          </View>
        </ScrollViewWithContext>
      </DarkTheme>
      <View style={[styles.filler, { height: openHeight > 200 ? 0 : 200, backgroundColor: panelColor }]} />
      <DetailPanel
        {...props}
        areaHeight={area.height}
        onOpenWorks={setOpenHeight}
        panelColor={panelColor}
        start={start}
        top={top}
      />
      {openHeight > 0 && content ? (
        <WorksWindow
          contentHeight={content.height}
          height={openHeight}
          onPressPoint={(point) => feedRef.current?.selectWorkAtPoint(point)}
          onScroll={(y) => worksRef.current?.scrollTo({ y, animated: false })}
          submissionId={submission.id}
          workCount={count}
        />
      ) : null}
    </View>
  );
}

function NoWorks({ height }: { readonly height: number }) {
  return (
    <View style={[styles.noWorks, { height }]}>
      <Text color={darkColors.muted} size={14}>
        {t('noPhotos')}
      </Text>
    </View>
  );
}

const isOver = ({ status }: Submission) =>
  status === 'rejected' || status === 'canceled' || status === 'deleted';

const getPanelColors = ({ isSidebar }: WorksAndDetailProps) =>
  isSidebar ? { bg: darkColors.bg, panel: darkColors.panel2 } : { bg: lightColors.bg, panel: lightColors.bg };

interface MeasuredViewProps {
  readonly ref: RefObject<View | null>;
  readonly onLayout: (event: LayoutChangeEvent) => void;
}

/** The size that a view has first, and what the view needs to be measured. Later sizes change nothing. */
function useFirstSize(): readonly [Size | null, MeasuredViewProps] {
  const ref = useRef<View>(null);
  const [size, setSize] = useState<Size | null>(null);
  const measure = (found: Size | null) => {
    // Under another screen a browser measures nothing.
    if (found?.width && found.height)
      setSize((first) => first ?? { width: found.width, height: found.height });
  };
  // The event comes a few pictures later: so long the screen would be empty.
  useLayoutEffect(() => measure(getLayout(ref)), []);
  return [size, { ref, onLayout: ({ nativeEvent }) => measure(nativeEvent.layout) }];
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  layer: StyleSheet.absoluteFill,
  over: { opacity: 0.5 },
  worksEnd: { height: 50 },
  noWorks: { alignItems: 'center', justifyContent: 'center', paddingBottom: 30 },
  filler: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
