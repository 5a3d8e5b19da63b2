import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useIsFocused } from '@/navigation/focus';
import { Gradient } from '@/platform/Gradient';
import { useReducedMotion } from '@/platform/motion';
import { VideoView } from '@/platform/video';
import { useAssetUri } from '@/ui/media/useAssetUri';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';

const FILM_RATIO = 16 / 9;
/** How far left of the screen the film begins, in widths of the screen. */
const SHIFT = 0.6;

/** People who dance behind the words, and fade into the dark towards the buttons. */
export function HomeBackground() {
  const { width, height } = useWindowDimensions();
  const url = useAssetUri('missionBgVideo');
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  const filmWidth = Math.max(height * FILM_RATIO, width * (1 + SHIFT));

  return (
    <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants" style={styles.area}>
      {url ? (
        <SlideIn amount={0} duration={800} style={[styles.film, { left: -SHIFT * width, width: filmWidth }]}>
          <VideoView
            loop
            muted
            onError={(error) => console.log('Unable to play the home film', error)}
            playing={isFocused && !isStill}
            resizeMode="cover"
            style={styles.picture}
            url={url}
          />
        </SlideIn>
      ) : null}
      <Gradient colors={FADE} locations={FADE_STOPS} style={styles.fade} />
    </View>
  );
}

/** Black is reached 200 points above the lower edge. */
const FADE = [darkColors.transparent, '#00000066', '#000000d9', darkColors.bg, darkColors.bg] as const;
const FADE_STOPS = [0, 0.25, 0.45, 0.65, 1] as const;

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  film: { position: 'absolute', top: 0, bottom: 0 },
  picture: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 500 },
});
