import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { impact } from '@/platform/haptics';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

import { useFieldLabel } from './fieldLabel';
import { SwitchHalf, type SwitchHalfLook } from './SwitchHalf';

interface SwitchToggleProps extends SwitchHalfLook {
  readonly enabled: boolean;
  /** Without it, the caller wraps the switch in something to press. */
  readonly onToggle?: () => void;
  readonly width?: number;
  readonly thumbWidth?: number | '50%';
  readonly thumbHeight?: number;
  /** The gap between the track's edge and the thumb. */
  readonly borderWidth?: number;
  readonly bg?: string;
  readonly enabledBg?: string;
  readonly accessibilityLabel?: string;
}

/** A pill-shaped switch with a place for words or an icon on each half. */
export function SwitchToggle(props: SwitchToggleProps) {
  const {
    enabled,
    onToggle,
    width,
    thumbWidth = '50%',
    thumbHeight = 32,
    borderWidth = 3,
    bg,
    enabledBg,
  } = props;
  const { colors } = useTheme();
  const fieldLabel = useFieldLabel();
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const { position, fill } = useSwitchMotion(enabled);

  const innerWidth = width === undefined ? measuredWidth : width - 2 * borderWidth;
  const travel = thumbWidth === '50%' ? innerWidth / 2 : innerWidth - thumbWidth;
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, travel] });
  const half = { ...props, height: thumbHeight, width: thumbWidth === '50%' ? '100%' : thumbWidth } as const;

  const track = (
    <View style={[styles.track, { width, padding: borderWidth, backgroundColor: bg ?? colors.panel2 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fill }]}>
        {enabledBg ? (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: enabledBg }]} />
        ) : (
          <AccentGradient style={StyleSheet.absoluteFill} type="muted" />
        )}
      </Animated.View>
      <View onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)} style={styles.halves}>
        {innerWidth > 0 ? (
          <Animated.View style={[styles.thumb, { width: thumbWidth, transform: [{ translateX }] }]} />
        ) : null}
        <SwitchHalf {...half} isOnSide={false} />
        <SwitchHalf {...half} isOnSide />
      </View>
    </View>
  );

  if (!onToggle) return track;
  return (
    <Pressable
      accessibilityLabel={props.accessibilityLabel ?? fieldLabel}
      accessibilityRole="switch"
      aria-checked={enabled}
      hitSlop={Math.max(0, (44 - thumbHeight) / 2 - borderWidth)}
      onPress={onToggle}
    >
      {track}
    </Pressable>
  );
}

/** Starts where the switch stands; each later change is felt and moves the thumb. */
function useSwitchMotion(enabled: boolean) {
  const [motion] = useState(() => ({
    position: new Animated.Value(enabled ? 1 : 0),
    fill: new Animated.Value(enabled ? 1 : 0),
  }));
  const shown = useRef(enabled);

  useEffect(() => {
    if (shown.current === enabled) return;
    shown.current = enabled;
    impact();

    const toValue = enabled ? 1 : 0;
    const useNativeDriver = USE_NATIVE_DRIVER_IN_USE;
    if (isReducedMotion()) {
      motion.position.setValue(toValue);
      motion.fill.setValue(toValue);
      return;
    }
    Animated.parallel([
      Animated.spring(motion.position, { toValue, speed: 20, bounciness: 3, useNativeDriver }),
      Animated.timing(motion.fill, { toValue, duration: 200, useNativeDriver }),
    ]).start();
  }, [enabled, motion]);

  return motion;
}

interface SwitchTogglePlainProps<Value> {
  readonly value: Value;
  /** Exactly two: the first is the switch's right half. */
  readonly options: readonly { readonly value: Value; readonly label: string }[];
  readonly width?: number;
  readonly align?: 'left' | 'center';
  readonly onChange: (value: Value) => void;
}

/** Chooses between two options. */
export function SwitchTogglePlain<Value>({
  value,
  options,
  width,
  align,
  onChange,
}: SwitchTogglePlainProps<Value>) {
  const { theme, colors } = useTheme();
  const [onOption, offOption] = options;
  const enabled = onOption?.value === value;
  const next = enabled ? offOption : onOption;
  const isLight = theme === 'light';
  const trackColor = isLight ? colors.invertedBg : colors.panel2;
  const textColor = isLight ? colors.defaultButtonFg : undefined;

  return (
    <View style={[styles.plain, align === 'left' && styles.plainLeft]}>
      <SwitchToggle
        accessibilityLabel={onOption?.label}
        bg={trackColor}
        disabledTextColor={textColor}
        disabledThumbLabel={offOption?.label}
        enabled={enabled}
        enabledBg={trackColor}
        enabledTextColor={textColor}
        enabledThumbLabel={onOption?.label}
        onToggle={() => next && onChange(next.value)}
        thumbHeight={28}
        width={width}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 100, overflow: 'hidden' },
  halves: { flexDirection: 'row' },
  thumb: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: 100,
    backgroundColor: '#ffffff',
  },
  plain: { flexDirection: 'row', justifyContent: 'center' },
  plainLeft: { justifyContent: 'flex-start' },
});
