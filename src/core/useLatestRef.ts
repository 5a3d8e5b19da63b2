import { useLayoutEffect, useRef, type RefObject } from 'react';

/** Holds what the view was last drawn with, for handlers that keep their identity. */
export function useLatestRef<TValue>(value: TValue): RefObject<TValue> {
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  }, [value]);
  return ref;
}
