import { useEffect, useState } from 'react';

/** Follows a value once it rests that long; what comes second makes it change at once. */
export function useRested<TValue>(value: TValue, pause: number) {
  const [rested, setRested] = useState(value);
  useEffect(() => {
    if (value === rested) return undefined;
    const timer = setTimeout(() => setRested(value), pause);
    return () => clearTimeout(timer);
  }, [value, rested, pause]);
  return [rested, setRested] as const;
}
