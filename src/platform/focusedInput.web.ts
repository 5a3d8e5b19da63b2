import type { HostInstance } from 'react-native';

export function getFocusedInput(): HostInstance | null {
  const element = document.activeElement;
  return element?.matches('input, textarea') ? (element as unknown as HostInstance) : null;
}
