import { useEffect, useEffectEvent, useState } from 'react';

import { useScreenNavigation } from '@/core/screenNavigation';

import { getLastChange, subscribeToChanges, takeMoment } from './changes';

/** The things that a view tells of, by the names under which they change. */
export type About = string | readonly string[] | null | undefined;

/** What others did while the app heard nothing of it. It changes whenever the member is back in the app, or online. */
export const MEANWHILE = 'meanwhile';

export const getThings = (about: About): readonly string[] => (about ? [about].flat() : []);

/** When a view last began to read: its answer knows of all changes before that. */
export interface Reading {
  readonly begin: () => void;
  /** No answer came: the next chance is taken. */
  readonly fail: () => void;
  readonly isOlderThan: (moment: number) => boolean;
}

export function useReading(): Reading {
  const [reading] = useState(createReading);
  return reading;
}

function createReading(): Reading {
  let begunAt = takeMoment();
  return {
    begin: () => {
      begunAt = takeMoment();
    },
    fail: () => {
      begunAt = 0;
    },
    isOlderThan: (moment) => begunAt < moment,
  };
}

/**
 * Reads again after a change of what a view is about: at once while its screen is in front, else when the member is
 * back. Whoever has begun to read since then is left alone. Nobody asked for it: without an answer, what shows stays.
 */
export function useReread(about: About, reading: Reading, reread: () => void): void {
  const screen = useScreenNavigation();
  const subject = getThings(about).join(' ');

  const catchUp = useEffectEvent(() => {
    if (screen?.isFocused() === false || !reading.isOlderThan(getLastChange(getThings(about)))) return;
    reading.begin();
    reread();
  });

  useEffect(() => {
    if (!subject) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const ends = [
      subscribeToChanges(() => catchUp()),
      screen?.addListener('focus', () => {
        timer = setTimeout(() => catchUp()); // some read on each return: they have begun by then
      }),
    ];
    return () => {
      clearTimeout(timer);
      ends.forEach((end) => end?.());
    };
  }, [subject, screen]);
}
