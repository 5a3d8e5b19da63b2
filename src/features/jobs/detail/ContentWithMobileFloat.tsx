import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { Portal } from '@/ui/dialogs/Portal';
import { useKeyboardHeight } from '@/ui/scrolling/KeyboardSpacer';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';
import { HeroGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

const FADE_HEIGHT = 61;
const FADE_RISE = 45;
const TOP_SPACE = 10;

interface ContentWithMobileFloatProps {
  /** The room that the content takes in the page of a wide window. */
  readonly height: number;
  readonly paddingBottom?: number;
  readonly paddingHorizontal?: number;
  /** `false` lets the content reach down to the edge of the screen. */
  readonly includeInsets?: boolean;
  /** Stays in reach while the member writes in the page. */
  readonly isAboveKeyboard?: boolean;
  /** "none" hides the content, which keeps its state. */
  readonly mobileContentDisplay?: 'flex' | 'none';
  readonly children: ReactNode;
}

/** Keeps a bar of actions in reach: on a phone it floats over the page, which fades out below it. */
export function ContentWithMobileFloat(props: ContentWithMobileFloatProps) {
  const { paddingBottom = 10, paddingHorizontal = 15, includeInsets, mobileContentDisplay, children } = props;
  const { colors, isMobile } = useTheme();
  const { insets } = useNavDimensions();
  const keyboardHeight = useKeyboardHeight();
  const { floatHeightRef } = useScrollContext();
  const noteHeight = (height: number) => {
    if (props.isAboveKeyboard && floatHeightRef) floatHeightRef.current = height;
  };
  const endFloat = useEffectEvent(() => noteHeight(0));
  useEffect(() => () => endFloat(), []);
  if (!isMobile) return <View style={{ height: props.height }}>{children}</View>;

  const bottom = props.isAboveKeyboard ? keyboardHeight : 0;
  const bottomSpace = paddingBottom + (includeInsets === false || bottom > 0 ? 0 : insets.bottom);
  return (
    <Portal>
      <View
        onLayout={({ nativeEvent }) => noteHeight(nativeEvent.layout.height)}
        style={[
          styles.float,
          { bottom, display: mobileContentDisplay, paddingHorizontal, paddingBottom: bottomSpace },
        ]}
      >
        <View style={styles.fade}>
          <HeroGradient preserveAspectRatio={false} />
        </View>
        <View style={[styles.plate, { backgroundColor: colors.bg }]} />
        {children}
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  float: {
    position: 'absolute',
    right: 0,
    left: 0,
    paddingTop: TOP_SPACE,
    pointerEvents: 'box-none',
  },
  fade: {
    position: 'absolute',
    top: -FADE_RISE,
    right: 0,
    left: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
  plate: { position: 'absolute', top: TOP_SPACE, right: 0, bottom: 0, left: 0 },
});
