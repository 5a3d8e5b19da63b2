import { View, type ViewProps } from 'react-native';

import { useAlertText } from '@/platform/announce';

interface AlertProps extends Omit<ViewProps, 'role' | 'accessibilityRole'> {
  /** The words in it. */
  readonly says: string;
}

/** News that a screen reader says as soon as they show. */
export function Alert({ says, ...props }: AlertProps) {
  useAlertText(says);
  return <View {...props} accessibilityRole="alert" />;
}
