import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from './themes';

interface ResponsivePaddingProps {
  readonly mobilePadding: number;
  readonly nonMobilePadding: number;
  readonly children?: ReactNode;
}

/** Keeps its content away from the sides, less so on a phone. */
export function ResponsivePadding({ mobilePadding, nonMobilePadding, children }: ResponsivePaddingProps) {
  const { isMobile } = useTheme();
  return <View style={{ paddingHorizontal: isMobile ? mobilePadding : nonMobilePadding }}>{children}</View>;
}
