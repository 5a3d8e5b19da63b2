import { useLayoutEffect, useRef, useState } from 'react';

/**
 * For what ends late, such as an animation: one lasting function that calls the handler of the latest drawing,
 * and nothing once the view is gone.
 */
export function useLateHandler<Args extends unknown[]>(handler: (...args: Args) => void) {
  const latest = useRef<typeof handler | null>(null);
  useLayoutEffect(() => {
    latest.current = handler;
    return () => {
      latest.current = null;
    };
  }, [handler]);

  const [call] = useState(
    () =>
      (...args: Args) =>
        latest.current?.(...args),
  );
  return call;
}
