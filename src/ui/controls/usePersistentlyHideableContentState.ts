import { useEffect, useRef, useState } from 'react';

import { getValue, setValue } from '@/core/storage/storage';

interface HideableContent {
  readonly id: string;
  /** Without it, hidden content stays hidden for good. */
  readonly showAgainAfterSeconds?: number;
}

/** Whether the member has dismissed a notice on this device (null until that is known), and how to dismiss it. */
export function usePersistentlyHideableContentState({ id, showAgainAfterSeconds }: HideableContent) {
  'use no memo'; // the answer changes with the time
  const [hiddenTime, setHiddenTime] = useState<number | null>(null);
  const reading = useRef<object | null>(null);
  const key = `hideableContent__${id}`;

  useEffect(() => {
    const thisReading = {};
    reading.current = thisReading;
    void readHiddenTime(key).then((time) => {
      if (reading.current === thisReading) setHiddenTime(time);
    });
    return () => {
      reading.current = null;
    };
  }, [key]);

  const hide = () => {
    reading.current = null; // what was stored before no longer counts
    const now = Date.now();
    setHiddenTime(now);
    setValue(key, now).catch((error: unknown) => {
      console.error(`Failed to set storage value: ${key}`, error);
    });
  };

  return [isVisible(hiddenTime, showAgainAfterSeconds), hide] as const;
}

function isVisible(hiddenTime: number | null, showAgainAfterSeconds: number | undefined): boolean | null {
  if (hiddenTime === null) return null;
  if (hiddenTime === 0) return true;
  return Boolean(showAgainAfterSeconds) && Date.now() - hiddenTime > showAgainAfterSeconds! * 1000;
}

/** 0 for content that was never hidden. */
async function readHiddenTime(key: string): Promise<number> {
  try {
    const stored = await getValue(key);
    if (stored === false) return 1;
    return typeof stored === 'number' ? stored : 0;
  } catch (error) {
    console.error(`Failed to get storage value: ${key}`, error);
    return 0;
  }
}
