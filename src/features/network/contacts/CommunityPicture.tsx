import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageAsset } from '@/ui/media/ImageAsset';
import { useTextScale } from '@/ui/theme/useTextScale';

const PROPORTION = 862 / 1062;
const HEIGHT = 220;

/** What stands below it takes so much of the window. */
const WORDS_HEIGHT = 400;

/** People in a circle, as large as what stands below leaves room for. */
export function CommunityPicture() {
  const room = useWindowDimensions().height - WORDS_HEIGHT * useTextScale();
  const height = Math.min(HEIGHT, room / 1.5);
  if (height < 60) return null;
  return (
    <View style={styles.picture}>
      <ImageAsset height={height} name="missionCommunity" resizeMode="cover" width={height * PROPORTION} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', borderRadius: 16, overflow: 'hidden' },
});
