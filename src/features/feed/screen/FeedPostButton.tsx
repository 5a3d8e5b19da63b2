import { Animated, StyleSheet, View } from 'react-native';

import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { HidingHeader } from './useHidingHeader';

const BOX_WIDTH = 160;
const BOX_HEIGHT = 51;

interface FeedPostButtonProps {
  readonly categorySlug: string | null;
  readonly header: HidingHeader;
}

/** Invites to post, above the tab bar. It goes and comes with the feed's header. */
export function FeedPostButton({ categorySlug, header }: FeedPostButtonProps) {
  const { bottomNavHeight, insets } = useNavDimensions();
  const { isDesktop } = useTheme();
  const width = BOX_WIDTH * useTextScale();
  if (isDesktop) return null;

  const translateY = header.hidden.interpolate({ inputRange: [0, 1], outputRange: [0, BOX_HEIGHT] });
  return (
    <View style={[styles.box, { bottom: bottomNavHeight || insets.bottom, width }]}>
      <Animated.View style={[styles.button, { transform: [{ translateY }] }]}>
        <PostPhotosButton categorySlug={categorySlug} forProfileSlug={null} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 0,
    height: BOX_HEIGHT,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  button: { paddingTop: 5, paddingRight: 10 },
});
