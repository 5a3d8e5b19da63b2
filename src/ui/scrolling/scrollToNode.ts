import type { FlatList, ScrollView } from 'react-native';

import { InvariantError } from '@/core/errors';
import { inContent } from '@/platform/measure';

import type { Point, ScrollNode, ScrollToNodeOptions, ScrollToOptions, Size } from './ScrollContext';

/** Scrolls `scrollView` so that `node` lies at its top left. */
export async function scrollToNode(
  scrollView: ScrollView | FlatList,
  node: ScrollNode,
  options: ScrollToNodeOptions = {},
): Promise<void> {
  const { animated = true, topOffset = 0, leftOffset = 0, verticalOnly = false } = options;
  const frame = await inContent({ current: node }, { current: scrollView }).catch(() => null);
  if (!frame) return;

  const target = { x: verticalOnly ? 0 : frame.x + leftOffset, y: frame.y + topOffset };
  if (isTargetInView(target, options)) return;

  try {
    scrollToPoint(scrollView, { ...target, animated });
  } catch (error) {
    console.error('Unable to scroll', error);
  }
}

/** Whether a target whose size is known already lies wholly in the viewport. */
function isTargetInView(target: Point, options: ScrollToNodeOptions): boolean {
  const { targetWidth = 0, targetHeight = 0, scrollLayoutMeasurement, scrollContentOffset } = options;
  if (!targetWidth && !targetHeight) return false;
  if (!scrollLayoutMeasurement || !scrollContentOffset) return false;

  const left = target.x - scrollContentOffset.x;
  const top = target.y - scrollContentOffset.y;
  return isWithin(
    { left, top, right: left + targetWidth, bottom: top + targetHeight },
    scrollLayoutMeasurement,
  );
}

function isWithin(
  box: { left: number; top: number; right: number; bottom: number },
  viewport: Size,
): boolean {
  return box.left >= 0 && box.top >= 0 && box.right <= viewport.width && box.bottom <= viewport.height;
}

/** Scrolls a scroll view to a point, or a list to an offset along its one axis. */
export function scrollToPoint(scrollView: ScrollView | FlatList, { x, y, animated }: ScrollToOptions) {
  if ('scrollTo' in scrollView) scrollView.scrollTo({ x, y, animated });
  else if ('scrollToOffset' in scrollView) scrollView.scrollToOffset({ offset: y || x || 0, animated });
  else throw new InvariantError('Scroll component does not support scrollTo');
}
