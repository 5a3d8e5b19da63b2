import type { ReactNode } from 'react';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function ImageLine({ children }: { readonly children?: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
      {children}
    </Text>
  );
}
