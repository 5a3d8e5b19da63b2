import { useEffect, useRef, useState } from 'react';

import type { VideoProgress } from '@/platform/video.types';

/** A film that plays moves on more often than this, in milliseconds. */
const LONGEST_REST = 1000;
/** In seconds. Whoever looks for a place in a film that stands still moves it further. */
const LONGEST_STEP = 1;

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
  const positionRef = useRef(0);
  const lastMoveRef = useRef<number | null>(null);

  useEffect(() => {
    if (!isActive) return undefined;
    return () => {
      const last = lastMoveRef.current;
      setMayPlay(last === null || Date.now() - last < LONGEST_REST);
    };
  }, [isActive]);

  const onProgress = ({ position, finished }: VideoProgress) => {
    const step = position - positionRef.current;
    positionRef.current = finished ? 0 : position;
    if (finished) {
      lastMoveRef.current = null;
      setMayPlay(false);
      setRun((last) => last + 1);
    } else if (step !== 0) {
      // A phone's player goes on reporting while the film stands still.
      lastMoveRef.current = Date.now();
      if (step > 0 && step < LONGEST_STEP) setMayPlay(true); // the player has buttons of its own
    }
  };

  return { playing: isActive && mayPlay, run, onProgress };
}
