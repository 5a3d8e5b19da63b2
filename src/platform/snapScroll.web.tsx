import { View, type ViewStyle } from 'react-native';

import type { GetSnapProps, SnapStopsProps } from './snapScroll.types';

// The toolkit's types know the phone's styles only.
const snapping = {
  x: { scrollSnapType: 'x mandatory' } as ViewStyle,
  y: { scrollSnapType: 'y mandatory' } as ViewStyle,
};
const stopStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  pointerEvents: 'none',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
} as ViewStyle;

export const getSnapProps: GetSnapProps = (_offsets, axis = 'y') => ({ style: snapping[axis] });

/** The browser stops where it finds a view that says so. */
export function SnapStops({ stops, axis = 'y' }: SnapStopsProps) {
  return stops.map(({ id, offset }) => (
    <View key={id} style={[stopStyle, axis === 'x' ? { left: offset } : { top: offset }]} />
  ));
}
