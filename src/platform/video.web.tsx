import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { VideoViewProps } from './video.types';

/** Browsers settle between apps by themselves. */
export function setAudioMode(_interrupt: boolean) {}

export function VideoView(props: VideoViewProps) {
  const { url, playing, controls = false, loop = false, muted = false, rate = 1, startSeconds = 0 } = props;
  const { resizeMode = 'contain', style, onError, onProgress } = props;
  const ref = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const video = ref.current;
    if (!video) return;
    video.playbackRate = rate;
    // Browsers refuse to start a film with sound before the first touch; its buttons remain.
    if (playing) video.play().catch(() => {});
    else video.pause();
  }, [playing, rate, url]);

  const report = (finished: boolean) => {
    const video = ref.current;
    if (!video) return;
    onProgress?.({ position: video.currentTime, duration: video.duration || null, finished }, (seconds) => {
      video.currentTime = seconds;
      if (playing) video.play().catch(() => {});
    });
  };

  return (
    <View style={style}>
      <video
        controls={controls}
        loop={loop}
        muted={muted}
        onEnded={() => report(true)}
        onLoadedMetadata={() => {
          if (ref.current && startSeconds) ref.current.currentTime = startSeconds;
        }}
        onError={() => onError?.(new Error(ref.current?.error?.message || 'Unable to play the film'))}
        onTimeUpdate={() => report(false)}
        playsInline
        ref={ref}
        src={url}
        style={{ width: '100%', height: '100%', objectFit: resizeMode }}
      />
    </View>
  );
}

export function getVideoThumbnail(uri: string, _quality: number): Promise<{ width: number; height: number }> {
  return new Promise((resolve, reject) => {
    const video = document.createElement('video');
    video.addEventListener('loadedmetadata', () =>
      resolve({ width: video.videoWidth, height: video.videoHeight }),
    );
    video.addEventListener('error', () =>
      reject(new Error(video.error?.message || 'Unable to read the film')),
    );
    video.preload = 'metadata';
    video.src = uri;
  });
}
