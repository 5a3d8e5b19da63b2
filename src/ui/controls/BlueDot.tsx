import { View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface BlueDotProps {
  readonly size?: number;
  readonly color?: string;
}

/** Marks what the member has not seen. */
export function BlueDot({ size = 12, color }: BlueDotProps) {
  const { colors } = useTheme();
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return <View style={[circle, { backgroundColor: color ?? colors.accent }]} />;
}
