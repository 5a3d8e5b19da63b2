import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageAsset } from '@/ui/media/ImageAsset';

const PROPORTION = 862 / 1062;
const HEIGHT = 220;

/** People in a circle. A low window leaves it less room, for the sake of what stands below. */
export function CommunityPicture() {
  const height = Math.min(HEIGHT, useWindowDimensions().height / 4);
  return (
    <View style={styles.picture}>
      <ImageAsset height={height} name="missionCommunity" resizeMode="cover" width={height * PROPORTION} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', borderRadius: 16, overflow: 'hidden' },
});
