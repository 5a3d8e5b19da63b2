import { View, type ViewProps } from 'react-native';

/** A browser's gestures need nothing around them, and no start waits for their code. */
export function GestureRoot(props: ViewProps) {
  return <View {...props} />;
}
