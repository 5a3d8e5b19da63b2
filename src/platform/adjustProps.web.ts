import type { ViewProps } from 'react-native';

import { getArrowKeyProps } from './arrowKeyProps.web';

/** The arrow keys move the slider that has the focus: right and up to more, left and down to less. */
export function getAdjustProps(onStep: (by: -1 | 1) => void): ViewProps {
  return getArrowKeyProps({ ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 }, onStep);
}
