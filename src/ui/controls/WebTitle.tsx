import type { ReactNode } from 'react';

interface WebTitleProps {
  readonly omitSiteName?: boolean;
  readonly children?: ReactNode;
}

/** Names a page for a browser's title bar; the app has none. */
export function WebTitle(_props: WebTitleProps) {
  return null;
}
