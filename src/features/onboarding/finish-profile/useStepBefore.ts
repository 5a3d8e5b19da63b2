import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';

/** The question from which the member came; each is a screen of its own. */
export function useStepBefore(): unknown {
  const navigation = use(NavigationContext);
  const [step] = useState(() => {
    const state = navigation?.getState();
    const before = state?.routes[state.index - 1];
    return (before?.params as { step?: unknown } | undefined)?.step;
  });
  return step;
}
