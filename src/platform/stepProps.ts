import type { ViewProps } from 'react-native';

interface StepLabels {
  readonly back: string;
  readonly on: string;
}

/** For those who cannot drag a thing to its place: a screen reader offers to move it by one. */
export function getStepProps({ back, on }: StepLabels, onStep: (by: -1 | 1) => void): ViewProps {
  return {
    accessible: true,
    accessibilityActions: [
      { name: 'back', label: back },
      { name: 'on', label: on },
    ],
    onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'back' ? -1 : 1),
  };
}
