import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { useTheme } from '@/ui/theme/themes';

const OPACITY = 0.7;

/** Dims what lies behind a sheet, as far as the sheet is open. Presses go through to what is behind. */
export function CustomBackdrop({ animatedIndex }: { readonly animatedIndex: SharedValue<number> }) {
  const { colors } = useTheme();
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, OPACITY], Extrapolation.CLAMP),
  }));
  return <Animated.View style={[styles.backdrop, { backgroundColor: colors.modalBackdrop }, style]} />;
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
