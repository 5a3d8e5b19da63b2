import { View, type ViewStyle } from 'react-native';

import type { GetSnapProps, SnapStop } from './snapScroll.types';

// The toolkit's types know the phone's styles only.
const snapping = { scrollSnapType: 'y mandatory' } as ViewStyle;
const stopStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  pointerEvents: 'none',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
} as ViewStyle;

export const getSnapProps: GetSnapProps = () => ({ style: snapping });

/** The browser stops where it finds a view that says so. */
export function SnapStops({ stops }: { readonly stops: readonly SnapStop[] }) {
  return stops.map(({ id, offset }) => <View key={id} style={[stopStyle, { top: offset }]} />);
}
