import type { ViewProps } from 'react-native';

import { getArrowKeyProps } from './arrowKeyProps.web';

/** The arrow keys move the thing that has the focus: right and down on in its row, left and up back. */
export function getStepProps(_labels: object, onStep: (by: -1 | 1) => void): ViewProps {
  return getArrowKeyProps({ ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }, onStep);
}
