import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { VirtualListBlocks } from './VirtualListBlocks';

const items = Array.from({ length: 25 }, (_, index) => index + 1);

test('a list is drawn in blocks and asks for more at its end', () => {
  const onEndReached = vi.fn();
  const list = (shownItems: number[]) => (
    <VirtualListBlocks
      id="people"
      itemHeightApprox={50}
      items={shownItems}
      onEndReached={onEndReached}
      rows={10}
    >
      {({ items: blockItems, blockIndex }) => <Text>{`${blockIndex}: ${blockItems.join(' ')}`}</Text>}
    </VirtualListBlocks>
  );
  const view = render(list(items));
  expect(screen.getByText('2: 21 22 23 24 25')).toBeDefined();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  view.rerender(list([...items, 26])); // the end is still in view
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
