/*
 * Drives a mounted sheet by drags, presses and keys under fake timers, and checks when its owner
 * hears of the close. Most cases go through a helper that mounts the sheet and lets it settle
 * before handing back the dialog and the onClose spy. The later cases use a small owner component
 * that mounts and removes the sheet by its own state, as an app would. Time has to be moved on by
 * hand after each step, since a close is reported only when the slide is over.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';

import { drag, wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { ShortModal } from './ShortModal';

const SHEET_HEIGHT = 300;

beforeEach(() => {
  vi.useFakeTimers();
  // Each element reports the same box of 400 by 300, so the sheet has a known height that the drag
  // distances below can be read against.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 400, SHEET_HEIGHT));
});

async function openModal(onClose = vi.fn()) {
  const { unmount } = renderInScreen(
    <>
      <Text>The screen</Text>
      <ShortModal accessibilityLabel="Options" onClose={onClose}>
        {(close) => <Text onPress={close}>Done</Text>}
      </ShortModal>
    </>,
  );
  const dialog = screen.getByRole('dialog', { name: 'Options' });
  await wait(600); // it has settled
  return { dialog, onClose, unmount };
}

// With a height of 300 the middle lies at 150: a slow drag of 100 falls short and one of 180
// passes it. The fling covers only 90 but in 8 steps instead of 60, so there it is speed that
// closes the sheet. The same speed upwards does not.
test.each([
  { how: 'a short drag', distance: 100, steps: 60, closes: false },
  { how: 'a drag past the middle', distance: 180, steps: 60, closes: true },
  { how: 'a fling', distance: 90, steps: 8, closes: true },
  { how: 'a drag up', distance: -90, steps: 8, closes: false },
])('$how closes the sheet: $closes', async ({ distance, steps, closes }) => {
  const { dialog, onClose } = await openModal();
  await drag(dialog, distance, steps);
  await wait(600);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
  // Not closing is only half of it: the sheet must also have slid back to where it rests.
  if (!closes) expect(dialog.parentElement?.style.transform).toBe('translateY(0px)');
});

test.each([
  { how: 'its own button', close: () => fireEvent.click(screen.getByText('Done')) },
  { how: 'a press outside', close: () => fireEvent.click(screen.getByLabelText('Close sheet')) },
  { how: 'the back button', close: () => fireEvent.keyDown(window, { key: 'Escape' }) },
])('$how makes the sheet slide away, once', async ({ close }) => {
  const { onClose } = await openModal();
  // The second call comes while the sheet is already leaving and must not lead to a second report.
  // Right after both, onClose is still silent, because it waits for the slide to end.
  close();
  close();
  expect(onClose).not.toHaveBeenCalled();
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  { scrolled: 0, closes: true },
  { scrolled: 40, closes: false }, // the finger scrolls the content back first
])('a drag down on content scrolled by $scrolled closes the sheet: $closes', async ({ scrolled, closes }) => {
  const onClose = vi.fn();
  renderInScreen(
    <ShortModal height="auto" onClose={onClose}>
      <Text>Item</Text>
    </ShortModal>,
  );
  await wait(600);
  const item = screen.getByText('Item');
  // The scroll position is set on every ancestor, so the test need not know which view does the
  // scrolling.
  for (let view = item.parentElement; view; view = view.parentElement) view.scrollTop = scrolled;
  await drag(item, 200);
  await wait(600);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});

// The two inert checks swap as the slide starts, well before onClose: the screen is released and
// the leaving sheet stops taking input.
test('what lies below rests while the sheet is open, and takes presses as soon as it leaves', async () => {
  await openModal();
  const screenView = screen.getByText('The screen');
  expect(screenView.closest('[inert]')).not.toBeNull();
  fireEvent.click(screen.getByText('Done'));
  await wait(0);
  expect(screenView.closest('[inert]')).toBeNull();
  expect(screen.getByRole('dialog').closest('[inert]')).not.toBeNull();
});

test('a sheet that its owner takes away while it slides reports nothing more', async () => {
  const { onClose, unmount } = await openModal();
  fireEvent.click(screen.getByText('Done'));
  // Only 50 ms into the slide the owner unmounts the sheet; the 300 ms after that would cover the
  // rest of it, so a late report would show up here.
  await wait(50);
  unmount();
  await wait(300);
  expect(onClose).not.toHaveBeenCalled();
});

/**
 * Removes the sheet when it reports its close, so that the next press mounts a new one.
 */
function Opener({ onClose }: { readonly onClose?: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsOpen(true)}>
        <Text>Open</Text>
      </Pressable>
      {isOpen ? <ShortModal onClose={close} /> : null}
    </>
  );
}

test('a press opens the sheet again that still slides away', async () => {
  const onClose = vi.fn();
  renderInScreen(<Opener onClose={onClose} />);
  const opener = screen.getByRole('button', { name: 'Open' });
  fireEvent.click(opener);
  await wait(600);
  fireEvent.keyDown(window, { key: 'Escape' });
  await wait(50);
  expect(onClose).not.toHaveBeenCalled();

  // The press is split into its parts because it begins while the old sheet still slides. At that
  // moment isOpen in the owner is still true, and setting it to true again would change nothing.
  // The old sheet must therefore have reported its close before the click arrives, or no dialog
  // would be left at the end.
  fireEvent.mouseDown(opener, { buttons: 1 });
  await wait(50);
  fireEvent.mouseUp(opener);
  fireEvent.click(opener);
  await wait(600);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('dialog').closest('[inert]')).toBeNull();
});

test('the focus goes into the sheet and back to where it was', async () => {
  renderInScreen(<Opener />);
  const opener = screen.getByRole('button', { name: 'Open' });
  act(() => opener.focus());
  fireEvent.click(opener);
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
  fireEvent.keyDown(window, { key: 'Escape' });
  // The first wait lets the close begin, the second covers the slide; only then is the focus
  // expected back on the button.
  await wait(0);
  await wait(300);
  expect(document.activeElement).toBe(opener);
});

test('the second of two taps does not close the sheet, however long it took to draw', async () => {
  const onClose = vi.fn();
  renderInScreen(
    <ShortModal height="auto" onClose={onClose}>
      <Text>Item</Text>
    </ShortModal>,
  );
  // Moves the clock on by a second without running a timer, as if drawing had blocked the app for
  // that long. A check that only compared clock times would take the sheet for long open and let
  // the tap through.
  vi.setSystemTime(Date.now() + 1_000);
  fireEvent.click(screen.getByLabelText('Close sheet'));
  await wait(600);
  expect(onClose).not.toHaveBeenCalled();
});
