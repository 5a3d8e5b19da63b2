import { Keyboard } from 'react-native';

/** Tells the keyboard's height each time it opens or closes (0); gives the end of the subscription. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => listener(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

/** The keyboard's height right now; 0 while it is closed. */
export function getKeyboardHeight(): number {
  return Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0;
}

export function dismissKeyboard() {
  Keyboard.dismiss();
}
