import { useRef } from 'react';
import type { View } from 'react-native';

import { useScrollContext } from '@/ui/scrolling/ScrollContext';

/** A place in the page, and the way there. */
export function useActivityAnchor() {
  const { scrollHandleRef } = useScrollContext();
  const anchorRef = useRef<View>(null);
  const scrollToAnchor = () => {
    if (!anchorRef.current) return;
    scrollHandleRef.current?.scrollToNode(anchorRef.current, {
      animated: true,
      verticalOnly: true,
      topOffset: -150,
    });
  };
  return [anchorRef, scrollToAnchor] as const;
}
