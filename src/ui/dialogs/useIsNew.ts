import { useEffect, useState } from 'react';

import { afterPicture } from '@/core/afterPicture';

const DOUBLE_TAP_MS = 300;

/**
 * True while a press may still be the second tap on what opened the calling sheet: that one means neither to close it nor
 * to choose what lies there. A slow phone takes its time to draw, and hears of the tap only then.
 */
export function useIsNew(): boolean {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const cancel = afterPicture(() => {
      timer = setTimeout(() => setIsNew(false), DOUBLE_TAP_MS);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, []);
  return isNew;
}
