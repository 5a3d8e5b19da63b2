import { createContext, use, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { getKeyboardHeight, onKeyboard } from '@/platform/keyboard';

/** The height of the on-screen keyboard; 0 while it is closed. */
export function useKeyboardHeight(): number {
  return useSyncExternalStore(onKeyboard, getKeyboardHeight);
}

export function useKeyboardShowing(): boolean {
  return useKeyboardHeight() > 0;
}

/** True inside what keeps clear of the keyboard as a whole, such as a sheet. */
export const KeyboardClearContext = createContext(false);

/** The last thing in a form: lets its last fields and buttons scroll above the keyboard. */
export function KeyboardSpacer() {
  const keyboardHeight = useKeyboardHeight();
  return <View style={{ height: use(KeyboardClearContext) ? 0 : keyboardHeight }} />;
}
