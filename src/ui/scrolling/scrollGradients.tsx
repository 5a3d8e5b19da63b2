import { type ComponentProps, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Gradient } from '@/platform/Gradient';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

const SIDE_START = { x: 0, y: 0 };
const SIDE_END = { x: 1, y: 0 };

interface HorizontalScrollGradientsProps {
  readonly showLeft?: boolean;
  readonly showRight?: boolean;
}

/** Fades over the ends of a horizontal list. */
export function HorizontalScrollGradients({ showLeft, showRight }: HorizontalScrollGradientsProps) {
  const { colors, isMobile } = useTheme();
  const clear = getTransparentColor(colors.bg, 0);
  const width = isMobile ? 10 : 20;

  return (
    <>
      {showLeft === false ? null : (
        <Gradient
          colors={[colors.bg, clear]}
          end={SIDE_END}
          start={SIDE_START}
          style={[styles.side, styles.left, { width }]}
        />
      )}
      {showRight === false ? null : (
        <Gradient
          colors={[clear, colors.bg]}
          end={SIDE_END}
          start={SIDE_START}
          style={[styles.side, styles.right, { width }]}
        />
      )}
    </>
  );
}

const EDGE = 10;
const FADED_IN = 40;

type AnimatedScrollViewProps = ComponentProps<typeof Animated.ScrollView>;

interface ScrollViewWithGradientsProps extends Omit<
  AnimatedScrollViewProps,
  | 'onScroll'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'scrollEventThrottle'
  | 'showsVerticalScrollIndicator'
  | 'ref'
> {
  /** The surface behind the list, as "#rrggbb". */
  readonly bg: string;
  readonly id?: string;
  readonly topPadding?: number;
}

/** A vertical scroll view whose content fades out at the edges behind which there is more. */
export function ScrollViewWithGradients({
  bg,
  id,
  topPadding = EDGE,
  children,
  ...props
}: ScrollViewWithGradientsProps) {
  const [scroll] = useState(createScrollFades);
  const clear = getTransparentColor(bg, 0);

  return (
    <>
      <Animated.ScrollView
        {...props}
        nativeID={id}
        onContentSizeChange={(_width: number, height: number) => scroll.contentHeight.setValue(height)}
        onLayout={(event) => scroll.viewportHeight.setValue(event.nativeEvent.layout.height)}
        onScroll={scroll.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator
      >
        {children}
      </Animated.ScrollView>
      <Animated.View style={[styles.edge, { top: topPadding, opacity: scroll.topOpacity }]}>
        <Gradient colors={[bg, clear]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.edge, { bottom: EDGE, opacity: scroll.bottomOpacity }]}>
        <Gradient colors={[clear, bg]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

/** The fades follow these values without a redraw. */
function createScrollFades() {
  const offset = new Animated.Value(0);
  const viewportHeight = new Animated.Value(0);
  const contentHeight = new Animated.Value(0);
  const heightBelow = Animated.subtract(contentHeight, Animated.add(offset, viewportHeight));

  return {
    viewportHeight,
    contentHeight,
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    }),
    topOpacity: offset.interpolate({
      inputRange: [EDGE, FADED_IN],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
    bottomOpacity: heightBelow.interpolate({
      inputRange: [0, FADED_IN],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
  };
}

const styles = StyleSheet.create({
  side: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  left: { left: 0, opacity: 0.9 },
  right: { right: 0 },
  edge: { position: 'absolute', left: 0, right: 0, height: 50, pointerEvents: 'none' },
});
