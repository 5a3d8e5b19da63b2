import { StyleSheet } from 'react-native';

import { useIsFocused } from '@/navigation/focus';
import { useReducedMotion } from '@/platform/motion';
import { VideoView } from '@/platform/video';
import { useAssetUri } from '@/ui/media/useAssetUri';

/** People who dance. The film fills its frame and goes round and round. */
export function MissionFilm({ opacity = 1 }: { readonly opacity?: number }) {
  const url = useAssetUri('missionBgVideo');
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  if (!url) return null;
  return (
    <VideoView
      loop
      muted
      onError={(error) => console.log('Unable to play the mission film', error)}
      playing={isFocused && !isStill}
      resizeMode="cover"
      style={[StyleSheet.absoluteFill, { opacity }]}
      url={url}
    />
  );
}
