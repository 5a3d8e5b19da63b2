import { useState } from 'react';

import type { WorkFeedProps } from '../WorkFeed';
import { getNumCols, getWorksWithLayout, type WorkFeedLayout, type WorkWithLayout } from './workFeedLayout';

type LayoutProps = Pick<
  WorkFeedProps,
  'works' | 'containerWidth' | 'minCols' | 'gap' | 'workHeaderHeight' | 'workFooterHeight'
>;

interface KnownLayout extends WorkFeedLayout {
  readonly key: readonly unknown[];
}

const NO_RECORDS: readonly WorkWithLayout[] = [];

/** The places of all works. They are worked out again only for other works or other measures. */
export function useWorkFeedLayout(props: LayoutProps): WorkFeedLayout & { readonly numCols: number } {
  const { works, containerWidth, minCols, gap, workHeaderHeight, workFooterHeight } = props;
  const [known, setKnown] = useState<KnownLayout>({ key: [], worksWithLayout: NO_RECORDS, totalHeight: 0 });
  const numCols = getNumCols({ containerWidth, minCols });

  const key = [works, numCols, containerWidth, gap, workHeaderHeight, workFooterHeight];
  if (known.key.length > 0 && key.every((part, index) => part === known.key[index]))
    return { ...known, numCols };

  const params = { works, numCols, containerWidth, gap, workHeaderHeight, workFooterHeight };
  const layout = getWorksWithLayout(params, known.worksWithLayout);
  setKnown({ key, ...layout });
  return { ...layout, numCols };
}
