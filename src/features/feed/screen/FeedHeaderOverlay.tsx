import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { HEADER_LAYER } from '@/ui/navigation/Nav';

import type { HidingHeader } from './useHidingHeader';

/** The feed's header without the bars above it. */
export const HEADER_HEIGHT = 130;

interface FeedHeaderOverlayProps {
  readonly header: HidingHeader;
  /** The height of the bars above. */
  readonly top: number;
  readonly children: ReactNode;
}

/** Holds the header over the top of the feed, and slides away with it. */
export function FeedHeaderOverlay({ header, top, children }: FeedHeaderOverlayProps) {
  const height = top + HEADER_HEIGHT;
  const translateY = header.hidden.interpolate({ inputRange: [0, 1], outputRange: [0, -height] });

  return (
    // Whoever comes back to it by keyboard has to see it.
    <Animated.View
      onFocus={header.show}
      style={[HEADER_LAYER, styles.overlay, { height, transform: [{ translateY }] }]}
    >
      <Animated.View style={[styles.backdrop, { opacity: header.backdropOpacity }]} />
      <View style={[styles.content, { paddingTop: top + 4 }]}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000088', pointerEvents: 'none' },
  content: { flex: 1, pointerEvents: 'box-none' },
});
