import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { pressPoint } from '@/platform/pressPoint';
import type { Point } from '@/ui/scrolling/ScrollContext';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';

interface WorksWindowProps {
  /** Tells its scroll view from those of other submissions. */
  readonly submissionId: number;
  readonly workCount: number;
  /** How much of the works shows. */
  readonly height: number;
  readonly contentHeight: number;
  readonly onScroll: (offset: number) => void;
  readonly onPressPoint: (point: Point) => void;
}

/**
 * Takes the touches for the works: the panel's scroll view lies over them. Screen readers pass it and find the works
 * themselves.
 */
export function WorksWindow(props: WorksWindowProps) {
  const { submissionId, workCount, height, contentHeight, onScroll, onPressPoint } = props;
  const offsetRef = useRef(0);
  const scroll = (offset: number) => {
    offsetRef.current = offset;
    onScroll(offset);
  };

  // A window that grows over the end of the works pulls them down with it.
  const last = Math.max(0, contentHeight - height);
  const keepEndInSight = useEffectEvent(() => {
    if (offsetRef.current > last) scroll(last);
  });
  useEffect(() => keepEndInSight(), [last]);

  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.window, { height }]}>
      <ScrollViewWithContext
        id={`submission/${submissionId}`}
        onScroll={({ nativeEvent }) => scroll(nativeEvent.contentOffset.y)}
        restoreScrollKey={workCount}
        showsVerticalScrollIndicator={false}
      >
        <Pressable
          focusable={false}
          onPress={(event) => {
            const point = pressPoint(event);
            if (point && workCount > 0) onPressPoint(point);
          }}
          style={{ height: contentHeight }}
          tabIndex={-1}
        />
      </ScrollViewWithContext>
    </View>
  );
}

const styles = StyleSheet.create({ window: { position: 'absolute', top: 0, right: 0, left: 0 } });
