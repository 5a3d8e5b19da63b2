import type { ReactNode } from 'react';

import type { GetSnapProps, SnapStopsProps } from './snapScroll.types';

/** A swipe loses its speed early, and so leads to a neighbour, not past it. */
const DECELERATION_RATE = 0.84;

export const getSnapProps: GetSnapProps = (offsets) => ({
  snapToOffsets: [...offsets],
  decelerationRate: DECELERATION_RATE,
});

/** Stands in the scroll view's content, with the stops that a swipe may reach. The phone knows them already. */
export function SnapStops(_props: SnapStopsProps): ReactNode {
  return null;
}
