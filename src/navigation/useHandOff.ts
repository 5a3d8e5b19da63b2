import { useEffect, useEffectEvent } from 'react';

import { useIsFocused } from './focus';
import type { RouteParams, RouteRecord } from './routeNames';
import { useRouter } from './router';

/**
 * Opens above a list what its parameters ask for; null for nothing. They lose that first (`listParams`): whoever comes back
 * stays at the list.
 */
export function useHandOff(route: RouteRecord | null, listParams: RouteParams) {
  const router = useRouter();
  const isFocused = useIsFocused();
  const handOff = useEffectEvent(() => {
    if (!route || !router.isFocused()) return; // they went in this very moment
    router.replaceParams(listParams);
    setTimeout(() => router.navigate(route));
  });
  const wanted = route && JSON.stringify(route);
  useEffect(() => {
    if (wanted && isFocused) handOff();
  }, [wanted, isFocused]);
}
