import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isOn = false;
const listeners = new Set<() => void>();

function update(value: boolean) {
  isOn = value;
  for (const listener of listeners) listener();
}

AccessibilityInfo.isScreenReaderEnabled().then(update, () => {});
AccessibilityInfo.addEventListener('screenReaderChanged', update);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Whether the phone reads its screen aloud. */
export const useScreenReader = (): boolean => useSyncExternalStore(subscribe, () => isOn);
