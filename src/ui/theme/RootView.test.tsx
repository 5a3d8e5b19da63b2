import { fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { RootView, useRootViewContext } from './RootView';

test('a popup hears of touches anywhere in its root view until it closes', () => {
  const onTouch = vi.fn();
  function Popup() {
    const { subscribeToPress } = useRootViewContext();
    useEffect(() => subscribeToPress(onTouch), [subscribeToPress]);
    return null;
  }
  const view = render(
    <RootView>
      <Text>page</Text>
      <Popup />
    </RootView>,
  );
  fireEvent.pointerUp(screen.getByText('page'));
  expect(onTouch).toHaveBeenCalledTimes(1);

  view.rerender(
    <RootView>
      <Text>page</Text>
    </RootView>,
  );
  fireEvent.pointerUp(screen.getByText('page'));
  expect(onTouch).toHaveBeenCalledTimes(1);
});
