import { useEffect, useEffectEvent } from 'react';

import { useRootViewContext } from '@/ui/theme/RootView';

/** Some views must still be there when the touch is handled. */
const DELAY_MS = 50;

/** Ends something once the member touches the screen, wherever that is. */
export function UntilNextTouch({ onTouch }: { readonly onTouch: () => void }) {
  const { subscribeToPress } = useRootViewContext();
  const end = useEffectEvent(onTouch);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const unsubscribe = subscribeToPress(() => {
      unsubscribe();
      timer = setTimeout(() => end(), DELAY_MS);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [subscribeToPress]);
  return null;
}
