import { type ReactNode, use } from 'react';

import { VisitorRoutes } from '@/navigation/useMayOpen';

interface ScreenInUseProps {
  readonly name: string;
  readonly children: ReactNode;
}

/**
 * A member whose login ends leaves their screens. The one in front still stands for a moment, below the visitor's that
 * comes over it: by then it is nobody's, and shows nothing.
 */
export function ScreenInUse({ name, children }: ScreenInUseProps) {
  const visitorRoutes = use(VisitorRoutes);
  return visitorRoutes && !visitorRoutes.includes(name) ? null : children;
}
