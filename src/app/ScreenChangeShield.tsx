import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigationRef } from '@/navigation/navigationRefs';
import { useDoubleTapShield } from '@/ui/dialogs/DoubleTapShield';

/** Keeps the second tap on what led to a screen from that screen. Stands after the navigator. */
export function ScreenChangeShield() {
  const cover = useDoubleTapShield();
  useEffect(() => {
    let frontKey = getFrontKey(navigationRef.current?.getRootState());
    return navigationRef.current?.addListener('state', ({ data }) => {
      const key = getFrontKey(data.state);
      if (key !== frontKey) cover();
      frontKey = key;
    });
  }, [cover]);
  return null;
}

/** The screen in front. All tabs are one: the member may be quick with them. */
function getFrontKey(state: NavigationState | PartialState<NavigationState> | undefined): string | undefined {
  if (!state || state.type === 'tab') return undefined;
  const route = state.routes[state.index ?? state.routes.length - 1];
  return getFrontKey(route?.state) ?? route?.key;
}
