import type { ViewProps } from 'react-native';

const STEPS: Readonly<Record<string, -1 | 1>> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

/** The arrow keys move the slider that has the focus. */
export function getAdjustProps(onStep: (by: -1 | 1) => void): ViewProps {
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      const by = STEPS[event.key];
      if (!by) return;
      event.preventDefault(); // or the page would scroll
      onStep(by);
    },
  } as ViewProps;
}
