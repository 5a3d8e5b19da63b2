import { fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';

import { RefreshControl } from './RefreshControl';

test.each([
  { end: 'touchEnd', isGone: false, refreshes: 1 },
  { end: 'touchEnd', isGone: true, refreshes: 1 }, // a turned phone lays the page out anew under the finger
  { end: 'touchCancel', isGone: false, refreshes: 0 },
] as const)('a pull ends with $end, its tile gone: $isGone', ({ end, isGone, refreshes }) => {
  const onRefresh = vi.fn<() => void>();
  render(
    <RefreshControl onRefresh={onRefresh} refreshing={false}>
      <View>
        <View testID="tile" />
      </View>
    </RefreshControl>,
  );
  const tile = screen.getByTestId('tile');
  const touch = (clientY: number) => ({ identifier: 0, target: tile, clientX: 100, clientY });
  const at = (clientY: number) => ({ touches: [touch(clientY)], changedTouches: [touch(clientY)] });
  fireEvent.touchStart(tile, at(100));
  fireEvent.touchMove(tile, at(200));
  screen.getByRole('progressbar');

  const parent = tile.parentNode!;
  if (isGone) tile.remove();
  fireEvent[end](tile, { touches: [], changedTouches: [touch(200)] });
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(onRefresh).toHaveBeenCalledTimes(refreshes);
  if (isGone) parent.append(tile);
});
