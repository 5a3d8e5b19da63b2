import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import type { RouteRecord } from '@/navigation/routeNames';
import { useWayBack } from '@/navigation/useWayBack';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { IconButton } from '@/ui/controls/IconButton';
import { BackIcon } from '@/ui/icons/BackIcon';
import { ClientOnly } from '@/ui/theme/ClientOnly';
import { LEGIBLE } from '@/ui/theme/legible';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { type ThemeType, useTheme } from '@/ui/theme/themes';

interface NavProps {
  readonly title?: ReactNode;
  /** Null leaves the place of the back button empty. */
  readonly leftContent?: ReactNode;
  readonly rightContent?: ReactNode;
  readonly bg?: string | null;
  readonly theme?: ThemeType;
  /** Where the band begins; below the status bar when not given. */
  readonly top?: number;
  /** Forces the back button on or off. */
  readonly canGoBack?: boolean;
  /** Where the back button leads when nothing in the app lies behind the screen. */
  readonly backFallbackRoute?: RouteRecord | null;
  readonly subnavZindex?: number;
  /** Lets what the screen has up there be pressed, beside the header's own buttons. */
  readonly touchThrough?: boolean;
  /** Says from where a visitor logs in; a phone has no login up here. */
  readonly headerLoginSource?: string | null;
}

const FADE_DURATION = 200;

/**
 * A bar that lies over a screen's content. Screens draw it first: a screen reader and the Tab key are to come to it
 * before all that can be scrolled. On the phone what begins higher comes first, if only by a hair.
 */
export const HEADER_LAYER: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  left: 0,
  zIndex: 1,
  marginTop: -StyleSheet.hairlineWidth,
};

/** A screen's header. It lies over the content: the screen leaves room for it, and draws it first. */
export const Nav = memo(function Nav(props: NavProps) {
  return (
    <>
      <ClientOnly>
        <SubnavHeader {...props} />
      </ClientOnly>
      <TopNavBar headerLoginSource={props.headerLoginSource ?? null} />
    </>
  );
});

export function SubnavHeader(props: NavProps) {
  const { title, leftContent, rightContent, bg, subnavZindex, touchThrough } = props;
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const { theme } = useTheme();
  const background = useFadingBackground(bg || null);

  const top = typeof props.top === 'number' ? props.top : insets.top + topNavHeight;
  const colors = (props.theme ?? theme) === 'light' ? lightColors : darkColors;
  const slot = { top, height: subnavHeight };
  /** Nothing of the header's own lies between its white signs and the pictures below. */
  const legible = !bg && colors === darkColors && LEGIBLE;
  const isEmpty = title == null && leftContent === null && !rightContent;
  const { canGoBack, goBack } = useWayBack(props);
  const hasOwnBackButton = leftContent === undefined && canGoBack;

  return (
    <View
      style={[
        HEADER_LAYER,
        { height: top + subnavHeight },
        subnavZindex !== undefined && { zIndex: subnavZindex },
        (isEmpty || touchThrough) && styles.through,
      ]}
    >
      <Animated.View style={[styles.background, background]} />
      {title == null ? null : (
        <View style={[styles.title, slot, legible]}>
          {typeof title === 'string' ? (
            <Text
              accessibilityRole="header"
              center
              color={colors.fg}
              maxFontSizeMultiplier={1.2} // two lines still fit
              numberOfLines={2}
              size={16}
              weight={500}
            >
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
      )}
      {leftContent || hasOwnBackButton ? (
        <View style={[styles.left, slot, legible]}>
          {legible ? <View style={styles.shade} /> : null}
          {leftContent ?? (
            <IconButton
              box={subnavHeight}
              color={colors.fg}
              icon={BackIcon}
              label={t('back')}
              onPress={goBack}
              size={22}
            />
          )}
        </View>
      ) : null}
      {rightContent ? (
        <View style={[styles.right, slot, legible]}>
          {legible ? <View style={styles.shade} /> : null}
          {rightContent}
        </View>
      ) : null}
    </View>
  );
}

/** Fades a colour in and out; from one colour to another it changes at once. */
function useFadingBackground(bg: string | null) {
  const [opacity] = useState(() => new Animated.Value(bg ? 1 : 0));
  const [painted, setPainted] = useState(bg);
  // A colour that goes away is still painted while it fades.
  if (bg && bg !== painted) setPainted(bg);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: bg ? 1 : 0,
      duration: isReducedMotion() ? 0 : FADE_DURATION,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    });
    fade.start(({ finished }) => {
      if (finished) setPainted(bg);
    });
    return () => fade.stop();
  }, [bg, opacity]);

  return { opacity, backgroundColor: painted ?? 'transparent' };
}

/** The block behind the status bar, for as long as the app has a bar of its own up there. */
export function TopNavBar(_props: { readonly headerLoginSource: string | null }) {
  const { insets, topNavHeight } = useNavDimensions();
  const { colors } = useTheme();
  if (topNavHeight === 0) return null;
  return <View style={[HEADER_LAYER, { height: insets.top + topNavHeight, backgroundColor: colors.bg }]} />;
}

const styles = StyleSheet.create({
  through: { pointerEvents: 'box-none' },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  title: { position: 'absolute', right: 100, left: 100, alignItems: 'center', justifyContent: 'center' },
  left: { position: 'absolute', left: 0, minWidth: 50 },
  right: { position: 'absolute', right: 0, minWidth: 50 },
  // On a white photo, an outline alone is not enough for thin signs.
  shade: {
    position: 'absolute',
    top: 16,
    right: 18,
    bottom: 16,
    left: 18,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 12, spreadDistance: 6, color: 'rgba(0, 0, 0, 0.3)' }],
    pointerEvents: 'none',
  },
});
