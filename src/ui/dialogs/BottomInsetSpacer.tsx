import { View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';

/** Keeps the last row of a sheet clear of the system's bar, on devices that have one. */
export function BottomInsetSpacer() {
  const { bottom } = useAppInsets();
  return bottom ? <View style={{ height: bottom + 20 }} /> : null;
}
