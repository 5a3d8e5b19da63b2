import { type ReactNode, startTransition, useEffect, useState } from 'react';

import { useFirstScreenShown } from '@/core/start/firstScreen';
import { useIsFocused } from '@/navigation/focus';

const REST_MS = 1500;

/**
 * A link, or a restart, opens screens that lie beneath others. They begin when the one in front has had its start, or
 * when the member goes back to them before.
 */
export function CoveredScreen({ children }: { readonly children: ReactNode }) {
  const isFocused = useIsFocused();
  const isFirstScreenShown = useFirstScreenShown();
  const [hasBegun, setHasBegun] = useState(isFocused);
  if (isFocused && !hasBegun) setHasBegun(true);

  useEffect(() => {
    if (hasBegun || !isFirstScreenShown) return undefined;
    const timer = setTimeout(() => startTransition(() => setHasBegun(true)), REST_MS);
    return () => clearTimeout(timer);
  }, [hasBegun, isFirstScreenShown]);

  return hasBegun ? children : null;
}
