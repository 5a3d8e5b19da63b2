import { useEffect, useRef, useState } from 'react';

import { WebPage } from '@/platform/WebPage';
import type { WebPageHandle } from '@/platform/WebPage.types';

interface WebViewEmbedProps {
  readonly url: string;
  /** One page stays for good and is told of each new address, to go there by itself. */
  readonly usePostMessageNavigation?: boolean;
  readonly onMessage?: (message: unknown) => void;
  /** Asked before the page goes anywhere; `false` keeps it where it is. */
  readonly mayLoad?: (url: string) => boolean;
}

/** A page of ours in the midst of a screen. */
export function WebViewEmbed({ usePostMessageNavigation, onMessage, ...page }: WebViewEmbedProps) {
  const hear = onMessage && ((data: unknown) => onMessage(readMessage(data)));
  return usePostMessageNavigation ? (
    <LastingPage {...page} onMessage={hear} />
  ) : (
    <WebPage {...page} key={page.url} onMessage={hear} />
  );
}

function LastingPage({ url, ...page }: Omit<WebViewEmbedProps, 'usePostMessageNavigation'>) {
  const pageRef = useRef<WebPageHandle>(null);
  const [firstUrl] = useState(url);
  const toldUrlRef = useRef(url);
  const hasLoadedRef = useRef(false);

  useEffect(() => {
    if (toldUrlRef.current === url) return;
    toldUrlRef.current = url;
    tellToNavigate(pageRef.current, url);
  }, [url]);

  return (
    <WebPage
      {...page}
      onLoadEnd={() => {
        // What was said before the page was there has not been heard.
        if (!hasLoadedRef.current && url !== firstUrl) tellToNavigate(pageRef.current, url);
        hasLoadedRef.current = true;
      }}
      onRestart={() => {
        hasLoadedRef.current = false;
      }}
      ref={pageRef}
      url={firstUrl}
    />
  );
}

function tellToNavigate(page: WebPageHandle | null, url: string) {
  page?.tell({ command: 'navigate', url });
}

function readMessage(data: unknown): unknown {
  if (typeof data !== 'string') return null;
  try {
    return JSON.parse(data);
  } catch {
    return undefined;
  }
}
