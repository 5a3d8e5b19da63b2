import { View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** Marks what the member has not seen. */
export function BlueDot({ size = 12, color }: { readonly size?: number; readonly color?: string }) {
  const { colors } = useTheme();
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return <View style={[circle, { backgroundColor: color ?? colors.accent }]} />;
}
