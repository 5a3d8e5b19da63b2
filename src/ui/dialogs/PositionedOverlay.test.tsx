import { act, fireEvent, screen } from '@testing-library/react';
import { useRef } from 'react';
import { Text, View } from 'react-native';

import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { getOverlayPlace, PositionedOverlay } from './PositionedOverlay';

const trigger = { x: 100, y: 200, width: 80, height: 40 };
const phone = { width: 400, height: 800 };

test.each([
  { options: {}, place: { left: 100, top: 240 } },
  { options: { contentWidth: 360 }, place: { left: 40, top: 240 } }, // held inside the window
  { options: { contentWidth: 500 }, place: { left: 0, top: 240 } },
  { options: { contentWidth: 120, isRight: true }, place: { left: 60, top: 240 } },
  { options: { contentWidth: 260, isRight: true }, place: { left: 0, top: 240 } },
  // from the top down to the trigger, or further
  { options: { isAbove: true, topInset: 30 }, place: { left: 100, top: 30, minHeight: 168 } },
])('an overlay with $options stands at $place', ({ options, place }) => {
  const sides = { isAbove: false, isRight: false, topInset: 0 };
  expect(getOverlayPlace(trigger, phone, { ...sides, ...options })).toMatchObject(place);
});

function Menu({ onClose }: { readonly onClose: () => void }) {
  const triggerRef = useRef<View>(null);
  return (
    <ScrollViewWithContext testID="list">
      <View ref={triggerRef} />
      <PositionedOverlay onClose={onClose} triggerViewRef={triggerRef}>
        <Text>Hide work</Text>
      </PositionedOverlay>
    </ScrollViewWithContext>
  );
}

test.each([
  { how: 'The first scroll', close: () => fireEvent.scroll(screen.getByTestId('list')) },
  { how: 'Back', close: () => fireEvent.keyDown(window, { key: 'Escape' }) },
])('$how closes the overlay', async ({ close }) => {
  vi.useFakeTimers();
  const onClose = vi.fn();
  renderInScreen(<Menu onClose={onClose} />);
  await wait(300);
  expect(screen.getByText('Hide work')).toBeTruthy();
  await act(async () => void close());
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(1);
});
