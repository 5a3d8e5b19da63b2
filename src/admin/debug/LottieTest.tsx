import { StyleSheet, View } from 'react-native';

import { LottieView } from '@/platform/LottieView';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { imageAssets } from '@/ui/media/imageAssets';
import { palette } from '@/ui/theme/palette';

/** Shows whether animations play on this device; the console tells how they do. */
export function LottieTest({ onClose }: { readonly onClose: () => void }) {
  return (
    <ContentModal accessibilityLabel="Lottie" onClose={onClose}>
      <View style={styles.panel}>
        <LottieView
          autoPlay
          loop
          onAnimationFailure={(error) => console.log('failed', error)}
          onAnimationFinish={(cancelled) => console.log('finished', cancelled)}
          onAnimationLoaded={() => console.log('loaded')}
          source={imageAssets.confettiLottieJson.source}
          style={styles.animation}
        />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    margin: 20,
    padding: 20,
    borderRadius: 10,
    backgroundColor: palette.gray[500],
  },
  animation: { width: 200, height: 200 },
});
