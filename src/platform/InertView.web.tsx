import { View } from 'react-native';

import type { InertViewProps } from './InertView.types';

export function InertView(props: InertViewProps) {
  return <View {...props} />; // browsers know the property themselves
}
