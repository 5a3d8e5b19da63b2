import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { navigationRef } from '@/navigation/router';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/** While the calling view is shown, lets the member go back from its screen, or not. */
export function useConditionalBackNav({ enabled }: { readonly enabled: boolean }) {
  const navigation = use(NavigationContext);

  useEffect(() => {
    // The content of a modal has no screen of its own, and the back button closes the modal first.
    const isScreen = navigation && (navigation as unknown) !== navigationRef.current;
    if (enabled || !isScreen) return undefined;

    navigation.setOptions({ gestureEnabled: false });
    const end = navigation.addListener('beforeRemove', (event) => {
      if (BACK_ACTIONS.includes(event.data.action.type)) event.preventDefault();
    });
    return () => {
      end();
      navigation.setOptions({ gestureEnabled: undefined });
    };
  }, [enabled, navigation]);
}
