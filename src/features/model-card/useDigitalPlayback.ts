import { useEffect, useRef, useState } from 'react';

import type { VideoProgress } from '@/platform/video.types';

/** A film that plays reports more often than this, in milliseconds. */
const LONGEST_SILENCE = 1000;

interface PlaybackParams {
  /** The film's page is in front. */
  readonly isActive: boolean;
  readonly isStart: boolean;
}

/**
 * Plays a film while its page is in front. One that the member stopped part-way stays stopped; one that played to its
 * end waits at its beginning, and plays again the next time.
 */
export function useDigitalPlayback({ isActive, isStart }: PlaybackParams) {
  // A film that is uncovered on a page already in front waits for the member.
  const [mayPlay, setMayPlay] = useState(!isActive || isStart);
  const [run, setRun] = useState(0);
  const lastReportRef = useRef<number | null>(null);

  useEffect(() => {
    if (!isActive) return undefined;
    return () => {
      const last = lastReportRef.current;
      setMayPlay(last === null || Date.now() - last < LONGEST_SILENCE);
    };
  }, [isActive]);

  const onProgress = ({ finished }: VideoProgress) => {
    lastReportRef.current = finished ? null : Date.now();
    setMayPlay(!finished); // the player has buttons of its own
    if (finished) setRun((last) => last + 1);
  };

  return { playing: isActive && mayPlay, run, onProgress };
}
