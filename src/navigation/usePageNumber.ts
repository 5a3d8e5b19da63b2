import { useState } from 'react';

/** A number for the page that shows: another tab, or the same loaded anew, begins at its top. */
export function usePageNumber(tab: string, refreshKey: string | null): number {
  const [page, setPage] = useState({ tab, refreshKey, number: 0 });
  if (page.tab !== tab || page.refreshKey !== refreshKey) {
    // A page that was opened without a key gets one at once, and stays.
    const isSame = page.tab === tab && page.refreshKey === null;
    setPage({ tab, refreshKey, number: page.number + (isSame ? 0 : 1) });
  }
  return page.number;
}
