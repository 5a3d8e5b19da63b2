import { BackHandler } from 'react-native';

/**
 * The listener says whether it handled the press; the one added last is asked first. Gives the end of the
 * subscription.
 */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
