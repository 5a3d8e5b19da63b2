import { StyleSheet, View } from 'react-native';

import { LottieView } from '@/platform/LottieView';
import { isReducedMotion } from '@/platform/motion';
import { MeasureView } from '@/ui/controls/MeasureView';
import { useIsLater } from '@/ui/controls/useLater';

import { imageAssets } from './imageAssets';

/** Width by height. The animation always fills the height, and overflows both sides alike. */
const ASPECT_RATIO = 1.7789634146341464;

interface ConfettiProps {
  readonly run?: boolean;
  /** In milliseconds. */
  readonly delay?: number | null;
  /** Another animation than the app's usual one. */
  readonly source?: object;
}

/** Celebrates once, over its whole parent. */
export function Confetti({ run = true, delay, source }: ConfettiProps) {
  const isLater = useIsLater(delay ?? 0);
  const isDue = typeof delay !== 'number' || isLater;
  if (!run || !isDue || isReducedMotion()) return null;
  return (
    <View style={styles.box}>
      <MeasureView style={StyleSheet.absoluteFill}>
        {({ width, height }) => (
          <View style={{ height, width: height * ASPECT_RATIO, left: (width - height * ASPECT_RATIO) / 2 }}>
            <LottieView
              autoPlay
              loop={false}
              source={source ?? imageAssets.confettiLottieJson.source}
              style={StyleSheet.absoluteFill}
            />
          </View>
        )}
      </MeasureView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
