import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import { afterPicture } from '@/core/afterPicture';
import { useScreenNavigation } from '@/core/screenNavigation';

/**
 * Whether the screen around the calling view is in front. The navigator's own hook fails outside a screen;
 * there, whatever is mounted counts as in front.
 *
 * It tells of a screen that covers this one only when that one shows. A press or a timer that has to know before asks
 * `useScreenNavigation`. A view for which it makes no difference just now says so, and isn't drawn anew: then it gives true.
 */
export function useIsFocused(doesMatter = true): boolean {
  const navigation = useScreenNavigation();
  const subscribe = (onChange: () => void) => {
    const ends = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', () => afterPicture(onChange)),
    ];
    return () => ends.forEach((end) => end?.());
  };
  const getIsFocused = () => !doesMatter || (navigation?.isFocused() ?? true);
  return useSyncExternalStore(subscribe, getIsFocused, getIsFocused);
}

/** Runs `callback` each time the member comes back to the screen, but not when it first shows. */
export function useRefocused(callback: () => void) {
  const navigation = useScreenNavigation();
  const wasLeft = useRef(false);
  const onReturn = useEffectEvent(callback);

  useEffect(() => {
    if (!navigation) return undefined;
    const ends = [
      navigation.addListener('blur', () => {
        wasLeft.current = true;
      }),
      navigation.addListener('focus', () => {
        if (!wasLeft.current) return;
        wasLeft.current = false;
        onReturn();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [navigation]);
}

/** Runs `step` whenever the screen comes to the front, and at once when a new step is given while it is there. */
export function useFocusEffect(step: () => void) {
  const navigation = useScreenNavigation();

  useEffect(() => {
    // The navigator may also announce the focus that a screen has from the start.
    let hasRun = navigation?.isFocused() ?? true;
    if (hasRun) step();
    if (!navigation) return undefined;

    const ends = [
      navigation.addListener('blur', () => {
        hasRun = false;
      }),
      navigation.addListener('focus', () => {
        if (hasRun) return;
        hasRun = true;
        step();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [navigation, step]);
}
