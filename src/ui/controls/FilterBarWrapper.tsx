/*
 * Draws a row of filters beside a round clear button that fades in and out. One animated value, 0
 * without a filter and 1 with one, drives both the button's opacity and the shift of the row, so
 * the two stay in step. The button stays mounted at 0 and is disabled, unfocusable and hidden from
 * screen readers instead.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { IconButton } from './IconButton';

interface FilterBarWrapperProps {
  readonly filtersActive: boolean;
  readonly onClear: () => void;
  /** Across the round button that clears the filters. */
  readonly size?: number;
  readonly gapWidth?: number;
  readonly iconSize?: number;
  readonly children: ReactNode;
}

/** A row of filter pills that makes room for a clear button while a filter is set. */
export function FilterBarWrapper(props: FilterBarWrapperProps) {
  const { filtersActive, onClear, size = 36, gapWidth = 10, iconSize = 12, children } = props;
  const { colors } = useTheme();
  // Starts at its resting place, so a bar that opens with a filter set shows no entrance.
  const [progress] = useState(() => new Animated.Value(filtersActive ? 1 : 0));

  useEffect(() => {
    const toValue = filtersActive ? 1 : 0;
    if (isReducedMotion()) {
      progress.setValue(toValue);
      return undefined;
    }
    const spring = Animated.spring(progress, {
      toValue,
      speed: 10,
      restDisplacementThreshold: 0.01,
      restSpeedThreshold: 0.01,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    });
    spring.start();
    // Ends the running spring before the next one drives the same value, and on unmount.
    return () => spring.stop();
  }, [filtersActive, progress]);

  // At 0 the row covers the place of the unseen button: with the defaults it moves left by 36 + 10
  // = 46.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-size - gapWidth, 0] });
  return (
    <View style={[styles.row, { gap: gapWidth }]}>
      <Animated.View style={{ opacity: progress }}>
        <IconButton
          aria-hidden={!filtersActive}
          bg={colors.invertedBg}
          box={size}
          color={colors.invertedFg}
          disabled={!filtersActive}
          focusable={filtersActive}
          icon={XThinIcon}
          label={t('clear')}
          onPress={onClear}
          size={iconSize}
        />
      </Animated.View>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
