import type { ReactNode } from 'react';

/** Names a page for a browser's title bar; the app has none. */
export function WebTitle(_props: { readonly omitSiteName?: boolean; readonly children?: ReactNode }) {
  return null;
}
