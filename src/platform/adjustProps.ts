import type { ViewProps } from 'react-native';

/** A screen reader moves the slider that it stands on by a step up or down. */
export function getAdjustProps(onStep: (by: -1 | 1) => void): ViewProps {
  return {
    accessible: true,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
