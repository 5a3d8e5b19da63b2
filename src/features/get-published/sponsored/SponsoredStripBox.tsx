import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

/** Keeps the strip's place while it loads. */
export function SponsoredStripBox({ children }: { readonly children: ReactNode }) {
  const { isMobile } = useTheme();
  const textHeight = 45 * useTextScale();
  return <View style={{ height: textHeight + (isMobile ? 112 : 130) }}>{children}</View>;
}
