import { useEffect, useEffectEvent, useRef } from 'react';

import type { WebPageProps } from './WebPage.types';

const FRAME_HEIGHT = 1000;

/**
 * Browsers don't tell where a framed page goes, nor how high it is: `mayLoad` is asked about the first address only,
 * and every page gets the same room.
 */
export function WebPage({ url, onLoadEnd, mayLoad, onHeight }: WebPageProps) {
  const ref = useRef<HTMLIFrameElement>(null);
  const isAllowed = useEffectEvent((address: string) => !mayLoad || mayLoad(address));

  useEffect(() => {
    if (ref.current && isAllowed(url)) ref.current.src = url;
  }, [url]);

  return (
    <iframe
      onLoad={() => {
        if (!ref.current?.src) return; // the empty frame loads too
        onLoadEnd?.();
        onHeight?.(FRAME_HEIGHT);
      }}
      ref={ref}
      sandbox="allow-forms allow-scripts"
      style={{ border: 0, flex: 1, width: '100%' }}
      title={url}
    />
  );
}
