import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs `step` once for each new value, as soon as it `isTime` for it. */
export function useOnceFor<TValue>(value: TValue | null, isTime: boolean, step: (value: TValue) => void) {
  const run = useEffectEvent(step);
  const lastRef = useRef<TValue | null>(null);
  useEffect(() => {
    if (value === null || !isTime || value === lastRef.current) return;
    lastRef.current = value;
    run(value);
  }, [value, isTime]);
}
