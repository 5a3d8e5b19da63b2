import { createContext, use, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { getKeyboardHeight, onKeyboard } from '@/platform/keyboard';
import { useAppInsets } from '@/platform/safeArea';

/** How much of the window's lower end the on-screen keyboard covers; 0 while it is closed. */
export function useKeyboardHeight(): number {
  const height = useSyncExternalStore(onKeyboard, getKeyboardHeight);
  const { bottom } = useAppInsets();
  return getCoveredHeight(height, bottom);
}

/** The system counts the keyboard from the top of its own bar, which lies under it. */
export function getCoveredHeight(keyboardHeight: number, bottomInset: number): number {
  return keyboardHeight > 0 ? keyboardHeight + bottomInset : 0;
}

export function useKeyboardShowing(): boolean {
  return useSyncExternalStore(onKeyboard, getKeyboardHeight) > 0;
}

/** True inside what keeps clear of the keyboard as a whole, such as a sheet. */
export const KeyboardClearContext = createContext(false);

/** The last thing in a form: lets its last fields and buttons scroll above the keyboard. */
export function KeyboardSpacer() {
  const keyboardHeight = useKeyboardHeight();
  return <View style={{ height: use(KeyboardClearContext) ? 0 : keyboardHeight }} />;
}
