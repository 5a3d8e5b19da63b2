import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import { InvariantError } from '@/core/errors';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';

import type { WorkFeedProps } from '../WorkFeed';
import type { GridScroll } from './useGridScroll';
import { getMinMaxRenderIndexes, type WorkFeedLayout, type WorkWithLayout } from './workFeedLayout';

/** Wide, low works are many to a screen: fewer screens of them are drawn ahead. */
const MAX_TILES = 70;
/** Room that the work last looked at keeps from the bottom bar. */
const FOCUS_MARGIN = 50;

interface RenderWindowParams extends WorkFeedProps, WorkFeedLayout {
  readonly scroll: GridScroll;
  readonly containerTop: number | null;
}

/**
 * Follows the scrolling: gives the works around the visible part, asks for more near the end, and keeps the work in
 * sight that a detail screen shows. The offset is no state: only a change of the works to draw draws the grid.
 */
export function useRenderWindow(params: RenderWindowParams): readonly WorkWithLayout[] {
  const { worksWithLayout, totalHeight, containerTop, containerHeight, insetTop, insetBottom } = params;
  const { paddingBottom = 0, focusedSlug, error, loading, fetchMore } = params;
  const { getScrollTop, scrollTo } = params.scroll;
  const { addListener } = useScrollContext();
  if (!addListener) throw new InvariantError('WorkFeed: missing scroll context addListener');

  const getRange = () => {
    if (worksWithLayout.length === 0) return [0, -1] as const;
    // Until it is measured, the grid counts as standing below the bars: its first works need not wait for that.
    const place = {
      worksWithLayout,
      containerTop: containerTop ?? insetTop,
      containerHeight,
      scrollTop: getScrollTop(),
    };
    let renderThreshold = containerHeight;
    let range = getMinMaxRenderIndexes({ ...place, renderThreshold });
    while (range[1] - range[0] >= MAX_TILES && renderThreshold > containerHeight / 4) {
      renderThreshold *= 0.8;
      range = getMinMaxRenderIndexes({ ...place, renderThreshold });
    }
    return range;
  };
  const first = useSyncExternalStore(addListener, () => getRange()[0]);
  const last = useSyncExternalStore(addListener, () => getRange()[1]);

  const contentBottom = containerTop === null ? 0 : totalHeight + containerTop + insetBottom + paddingBottom;
  const fetchNearEnd = () => {
    const scrollTop = getScrollTop();
    const isNearEnd = scrollTop > contentBottom - 3 * containerHeight;
    const mayStart = scrollTop > 0 || contentBottom < 1.5 * containerHeight;
    if (contentBottom && isNearEnd && mayStart && !loading && !error) fetchMore?.();
  };

  const onContentChange = useEffectEvent(fetchNearEnd);
  useEffect(() => onContentChange(), [contentBottom, containerHeight, fetchMore, error, loading]);

  useEffect(() => addListener(() => onContentChange()), [addListener]);

  const shownSlugRef = useRef(focusedSlug);
  const showFocusedWork = useEffectEvent(() => {
    if (shownSlugRef.current === focusedSlug) return;
    shownSlugRef.current = focusedSlug;
    const place = focusedSlug && worksWithLayout.find(({ work }) => work.slug === focusedSlug);
    if (!place || containerTop === null) return;

    const scrollTop = getScrollTop();
    const above = scrollTop - (place.top + containerTop - insetTop);
    const visibleBottom = scrollTop + containerHeight - insetBottom - FOCUS_MARGIN;
    const below = place.bottom + containerTop - visibleBottom;
    if (above <= 0 && below <= 0) return;
    scrollTo(above > 0 ? scrollTop - above : scrollTop + below);
    fetchNearEnd(); // a grid under another screen may hear of no scrolling
  });
  useEffect(() => showFocusedWork(), [focusedSlug]);

  return worksWithLayout.slice(first, last + 1);
}
