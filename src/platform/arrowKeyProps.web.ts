import type { ViewProps } from 'react-native';

type ArrowKey = 'ArrowLeft' | 'ArrowRight' | 'ArrowUp' | 'ArrowDown';

/** In a browser, the arrow keys move what has the focus; `steps` says which way each of them leads. */
export function getArrowKeyProps(
  steps: Readonly<Record<ArrowKey, -1 | 1>>,
  onStep: (by: -1 | 1) => void,
): ViewProps {
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (!(event.key in steps)) return;
      event.preventDefault(); // or the page would scroll
      onStep(steps[event.key as ArrowKey]);
    },
  } as ViewProps;
}
