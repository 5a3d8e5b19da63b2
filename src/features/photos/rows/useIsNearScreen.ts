import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, type View } from 'react-native';

import { type Frame, inWindow } from '@/platform/measure';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';

/** How far beyond the window a view counts as near, in windows. */
const MARGIN = 0.5;
/** After how much scrolling it is worth to look again, in windows. */
const STEP = 0.1;

/** Whether a view of a scrolled screen is in sight or will soon be. Outside of a scroll view it always is. */
export function useIsNearScreen(viewRef: RefObject<View | null>): boolean {
  const { addListener, addContentSizeListener, contentOffsetRef } = useScrollContext();
  const [isNear, setIsNear] = useState(!addListener);

  useEffect(() => {
    if (!addListener) return undefined;
    let isOver = false;
    let checkedTop = 0;

    const check = async () => {
      checkedTop = contentOffsetRef.current?.y ?? 0;
      const frame = await inWindow(viewRef);
      if (frame?.width && !isOver) setIsNear(isNearWindow(frame)); // without a width, another screen covers it
    };
    const checkAfterStep = () => {
      const top = contentOffsetRef.current?.y ?? 0;
      if (Math.abs(top - checkedTop) >= Dimensions.get('window').height * STEP) void check();
    };

    void check();
    const endScroll = addListener(checkAfterStep);
    const endContentSize = addContentSizeListener?.(() => void check());
    return () => {
      isOver = true;
      endScroll();
      endContentSize?.();
    };
  }, [addListener, addContentSizeListener, contentOffsetRef, viewRef]);

  return isNear;
}

function isNearWindow({ y, height }: Frame): boolean {
  const window = Dimensions.get('window').height;
  return y < window * (1 + MARGIN) && y + height > -window * MARGIN;
}
