import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

interface ResponsiveColumnsProps {
  /** Between two columns. */
  readonly spacer?: number;
  readonly children?: ReactNode;
}

/** Its children side by side in even columns; on a phone one under the other. */
export function ResponsiveColumns({ spacer, children }: ResponsiveColumnsProps) {
  const { width } = useWindowDimensions();
  return isMobileWidth(width) ? children : <EvenlySplitRow spacer={spacer}>{children}</EvenlySplitRow>;
}
