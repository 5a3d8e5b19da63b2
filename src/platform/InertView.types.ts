import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

export interface InertViewProps extends ViewProps {
  /** True while nothing in the view may be touched, focused or read aloud. */
  readonly inert: boolean;
  readonly ref?: Ref<View>;
}
