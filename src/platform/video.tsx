import CookieManager from '@preeternal/react-native-cookie-manager';
import { useEventListener } from 'expo';
import {
  type AudioMixingMode,
  createVideoPlayer,
  useVideoPlayer,
  type VideoPlayer,
  type VideoSource,
  VideoView as PlayerView,
} from 'expo-video';
import { useEffect, useState } from 'react';

import type { VideoViewProps } from './video.types';

let audioMode: AudioMixingMode = 'duckOthers';
const soundingPlayers = new Set<VideoPlayer>();

/** Whether a film's sound stops what other apps play, or only lowers it. */
export function setAudioMode(interrupt: boolean) {
  audioMode = interrupt ? 'doNotMix' : 'duckOthers';
  for (const player of soundingPlayers) player.audioMixingMode = audioMode;
}

export function VideoView(props: VideoViewProps) {
  const { url, playing, controls = false, loop = false, muted = false, rate = 1, startSeconds = 0 } = props;
  const { resizeMode = 'contain', style, onError, onProgress } = props;

  const player = useVideoPlayer(useSource(url), (created) => {
    created.timeUpdateEventInterval = onProgress ? 0.25 : 0;
    created.currentTime = startSeconds;
  });

  useEffect(() => change(player, { loop, playbackRate: rate }), [player, loop, rate]);

  useEffect(() => {
    change(player, { muted, audioMixingMode: muted ? 'mixWithOthers' : audioMode });
    if (muted) return undefined;
    soundingPlayers.add(player);
    return () => {
      soundingPlayers.delete(player);
    };
  }, [player, muted]);

  useEffect(() => {
    if (playing) player.play();
    else player.pause();
  }, [player, playing]);

  const report = (position: number, finished: boolean) =>
    onProgress?.(
      { position, duration: player.duration > 0 ? player.duration : null, finished },
      (seconds) => {
        change(player, { currentTime: seconds });
        if (playing) player.play();
      },
    );
  useEventListener(player, 'timeUpdate', ({ currentTime }) => report(currentTime, false));
  useEventListener(player, 'playToEnd', () => report(player.duration, true));
  useEventListener(player, 'statusChange', ({ error }) => {
    if (error) onError?.(new Error(error.message));
  });

  return (
    <PlayerView
      contentFit={resizeMode}
      nativeControls={controls}
      player={player}
      style={style}
      // A film that is part of a picture fades and moves with it; the other surface, which is lighter, does not.
      surfaceType={controls ? 'surfaceView' : 'textureView'}
    />
  );
}

/** The phone's player knows nothing of the login: it sends what it is given. */
function useSource(url: string): VideoSource {
  const [source, setSource] = useState<VideoSource>(null);
  const isOnline = /^https?:/i.test(url);
  useEffect(() => {
    if (!isOnline) return undefined;
    let isCurrent = true;
    const show = (found: VideoSource) => {
      if (isCurrent) setSource(found);
    };
    findSource(url).then(show, () => show({ uri: url }));
    return () => {
      isCurrent = false;
    };
  }, [url, isOnline]);
  return isOnline ? source : url;
}

const MOST_REDIRECTS = 5;

/** It would also take the login along to another host, where the service may keep its films. */
async function findSource(uri: string, redirects = 0): Promise<VideoSource> {
  const Cookie = await CookieManager.getCookieHeader(uri);
  if (!Cookie || redirects === MOST_REDIRECTS) return { uri };
  const { headers } = await fetch(uri, { method: 'HEAD', redirect: 'manual' });
  const place = headers.get('location');
  return place ? findSource(new URL(place, uri).href, redirects + 1) : { uri, headers: { Cookie } };
}

function change(player: VideoPlayer, settings: Partial<VideoPlayer>) {
  Object.assign(player, settings);
}

/** The size of a film's pictures. */
export async function getVideoThumbnail(
  uri: string,
  _quality: number,
): Promise<{ width: number; height: number }> {
  const player = createVideoPlayer(uri);
  try {
    const [thumbnail] = await player.generateThumbnailsAsync(0);
    if (!thumbnail) throw new Error('The film has no pictures');
    const { width, height } = thumbnail;
    thumbnail.release();
    return { width, height };
  } finally {
    player.release();
  }
}
