import { useEffect, useEffectEvent } from 'react';
import type { TextInput } from 'react-native';

import { useScreenNavigation } from '@/core/screenNavigation';

/** What is new has to stand in its place before the keyboard comes. */
const DELAY_MS = 200;

/** Gives a new field the focus. Who has gone on to another screen by then gets no keyboard over that one. */
export function useLateFocus(fieldRef: { readonly current: TextInput | null }, isWanted: boolean) {
  const navigation = useScreenNavigation();
  const focus = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) fieldRef.current?.focus();
  });

  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => focus(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);
}
