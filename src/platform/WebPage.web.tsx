import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { WebPageProps } from './WebPage.types';

const FRAME_HEIGHT = 1000;

interface PageMessage {
  /** Where a press on the page leads. */
  readonly opens?: unknown;
  /** The page's own address. */
  readonly shows?: unknown;
}

/**
 * Browsers don't tell where a framed page goes, nor how high it is: `mayLoad` is asked about the first address, and
 * about those that a page of the stand-in names; `onPage` hears of such pages only. Every page gets the same room.
 */
export function WebPage(props: WebPageProps) {
  const { ref, url, onLoadEnd, mayLoad, onHeight, bg, keepsStorage } = props;
  const frameRef = useRef<HTMLIFrameElement>(null);
  const isAllowed = useEffectEvent((address: string) => !mayLoad || mayLoad(address));
  const hear = useEffectEvent((data: unknown) => props.onMessage?.(data));
  /** The way to the open page, which ends it. */
  const wayRef = useRef<readonly string[]>([]);
  const notePage = useEffectEvent((address: string) => {
    const way = wayRef.current;
    wayRef.current = [...(way.includes(address) ? way.slice(0, way.indexOf(address)) : way), address];
    props.onPage?.({ url: address, canGoBack: wayRef.current.length > 1 });
  });
  useImperativeHandle(ref, () => ({
    // The frame's page belongs to no site, so none can be named.
    tell: (message) => frameRef.current?.contentWindow?.postMessage(message, '*'),
    reload: () => {
      const frame = frameRef.current;
      frame?.setAttribute('src', frame.src);
    },
    goBack() {
      const last = wayRef.current.at(-2);
      if (last) frameRef.current?.setAttribute('src', last);
    },
  }));

  useEffect(() => {
    const frame = frameRef.current;
    if (!frame || !isAllowed(url)) return;
    wayRef.current = [];
    frame.src = url;
  }, [url]);

  useEffect(() => {
    function follow({ source, data }: MessageEvent<PageMessage | null>) {
      const frame = frameRef.current;
      if (!frame || source !== frame.contentWindow) return;
      if (typeof data?.shows === 'string') notePage(data.shows);
      else if (typeof data?.opens !== 'string') hear(data);
      else if (isAllowed(data.opens)) frame.src = data.opens;
    }
    window.addEventListener('message', follow);
    return () => window.removeEventListener('message', follow);
  }, []);

  return (
    <iframe
      onLoad={() => {
        if (!frameRef.current?.src) return; // the empty frame loads too
        onLoadEnd?.();
        onHeight?.(FRAME_HEIGHT);
      }}
      ref={frameRef}
      // A page of the app's own site would get out of a frame that lets it be itself.
      sandbox={`allow-forms allow-scripts${keepsStorage && !isOwnSite(url) ? ' allow-same-origin' : ''}`}
      style={{ border: 0, flex: 1, width: '100%', backgroundColor: bg }}
      title={url}
    />
  );
}

function isOwnSite(url: string): boolean {
  return new URL(url, window.location.href).origin === window.location.origin;
}
