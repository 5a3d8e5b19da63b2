import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VideoView } from '@/platform/video';
import type { VideoProgress } from '@/platform/video.types';
import { Spinner2 } from '@/ui/controls/Spinner2';

interface VideoCardProps {
  readonly width: number;
  readonly height: number;
  readonly sourceUrl: string;
  readonly playing: boolean;
  readonly borderRadius?: number;
  readonly onProgress?: (progress: VideoProgress) => void;
}

/** A film with sound and the player's own buttons, in a box. */
export function VideoCard({ width, height, sourceUrl, playing, borderRadius, onProgress }: VideoCardProps) {
  const [hasStarted, setHasStarted] = useState(false);
  return (
    <View style={[styles.box, { width, height, borderRadius }]}>
      {hasStarted || !playing ? null : (
        <View style={styles.spinner}>
          <Spinner2 timeout={500} />
        </View>
      )}
      <VideoView
        controls
        onError={(error) => console.error('Unable to play the film', error)}
        onProgress={(progress) => {
          setHasStarted(true);
          onProgress?.(progress);
        }}
        playing={playing}
        style={StyleSheet.absoluteFill}
        url={sourceUrl}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
