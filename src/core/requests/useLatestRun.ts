import { useState } from 'react';

/** Begins a run, and gives what tells whether no later one has begun: an answer that comes too late changes nothing. */
export type BeginRun = () => () => boolean;

export function useLatestRun(): BeginRun {
  const [begin] = useState(() => {
    let latest = {};
    return () => {
      const run = {};
      latest = run;
      return () => latest === run;
    };
  });
  return begin;
}
