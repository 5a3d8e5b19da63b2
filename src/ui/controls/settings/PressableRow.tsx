import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface PressableRowProps extends PressableProps {
  readonly style?: StyleProp<ViewStyle>;
}

/** A row of a list that shows the finger on it. */
export function PressableRow({ style, ...props }: PressableRowProps) {
  const { colors } = useTheme();
  return (
    <Pressable {...props} style={({ pressed }) => [style, pressed && { backgroundColor: colors.panel1 }]} />
  );
}
