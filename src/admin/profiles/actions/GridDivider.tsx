import { View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** A line through the grid of actions; what follows starts a new row. */
export function GridDivider() {
  const { colors } = useTheme();
  return <View style={{ width: '100%', height: 1, marginVertical: 6, backgroundColor: colors.divider }} />;
}
