/*
 * Mounts the dialog host and then asks for dialogs from plain code, checking both what appears and
 * what each promise gives. The host adds a dialog in a timer, so under the fake timers a wait has
 * to come before anything can be found on the screen. A helper presses a button by its label and
 * waits until the dialog has had time to leave. The last cases cover a view that goes away, a
 * failing action, a missing host and the theme.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { CurrentTheme, ScreenTheme } from '../theme/themes';
import { AlertDialogs, showAlertDialog, showConfirmDialog, useConfirmDialog } from './alertDialogs';

beforeEach(() => {
  vi.useFakeTimers();
});

/**
 * The wait of 0 lets the press take effect, the 300 after it gives the sheet time to slide away.
 */
const press = async (label: string) => {
  fireEvent.click(screen.getByRole('button', { name: label }));
  await wait(0);
  await wait(300);
};

// A press outside chooses neither button and gives null.
test.each([
  { label: 'Contact Us', gives: 'primary' },
  { label: 'Not Now', gives: 'secondary' },
  { label: 'Close sheet', gives: null },
])('an alert closed by $label gives $gives', async ({ label, gives }) => {
  renderInScreen(<AlertDialogs />);
  const calls: unknown[] = [];
  void showAlertDialog({
    title: 'Locked',
    buttonLabel: 'Contact Us',
    secondaryButtonLabel: 'Not Now',
    onDone: (result) => calls.push(['done', result]),
  }).then((result) => calls.push(['promise', result]));
  await wait(0);
  await wait(400);
  await press(label);
  // The order matters too: onDone hears the result before the code that awaits the promise.
  expect(calls).toEqual([
    ['done', gives],
    ['promise', gives],
  ]);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('two confirmations asked for at once are both open, and each gives its own answer', async () => {
  renderInScreen(<AlertDialogs />);
  const answers: unknown[] = [];
  void showConfirmDialog({ title: 'Delete the draft?' }).then((answer) => answers.push(['draft', answer]));
  void showConfirmDialog({ title: 'Delete the note?', confirmLabel: 'Delete' }).then((answer) =>
    answers.push(['note', answer]),
  );
  await wait(0);
  // The covered dialog may be hidden from assistive technology, so the query has to include hidden
  // ones. They come in the order they were asked for; the later one lies on top, and it alone can
  // be used.
  const [draft, note] = screen.getAllByRole('dialog', { hidden: true });
  expect(draft?.closest('[inert]')).not.toBeNull();
  expect(note?.closest('[inert]')).toBeNull();

  await press('Delete');
  // With the note's dialog gone the draft's is in front, so Escape reaches it and counts as a
  // refusal.
  fireEvent.keyDown(window, { key: 'Escape' });
  await wait(0);
  await wait(300);
  expect(answers).toEqual([
    ['note', true],
    ['draft', false],
  ]);
});

test('a confirmed action keeps the dialog busy until it is done', async () => {
  renderInScreen(<AlertDialogs />);
  // Holds the resolver of the action's promise, so the test decides when the action ends.
  let finish = () => {};
  const onConfirm = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const answer = vi.fn();
  void showConfirmDialog({ onConfirm }).then(answer);
  await wait(0);
  await press('Confirm');
  // A second press while the action runs must not start it again.
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(answer).not.toHaveBeenCalled();

  // The async act lets the code that awaits the action run on. No timer is moved afterwards, so
  // the dialog has to go without a slide.
  await act(async () => finish());
  expect(answer).toHaveBeenCalledWith(true);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a question about a view goes away with the view', async () => {
  function Editor() {
    const confirm = useConfirmDialog();
    return <Text onPress={() => void confirm({ title: 'Discard changes?' })}>Cancel</Text>;
  }
  // The host keeps its place among the children in both cases, so it keeps its state; the dialog
  // can only vanish because Editor unmounts.
  const draw = (isOpen: boolean) => (
    <>
      {isOpen ? <Editor /> : null}
      <AlertDialogs />
    </>
  );
  const { rerender } = renderInScreen(draw(true));
  fireEvent.click(screen.getByText('Cancel'));
  await wait(300);
  expect(screen.getByRole('dialog')).toBeTruthy();
  rerender(draw(false));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a failure of the confirmed action reaches the error boundary', async () => {
  // Shows the message of an error thrown below it, which makes the failure visible to the test.
  class Boundary extends Component<{ children: ReactNode }> {
    override state = { message: '' };
    static getDerivedStateFromError = (error: Error) => ({ message: error.message });
    override render() {
      return this.state.message ? <Text>{this.state.message}</Text> : this.props.children;
    }
  }
  // React logs errors that a boundary catches; this keeps them out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  renderInScreen(
    <Boundary>
      <AlertDialogs />
    </Boundary>,
  );
  void showConfirmDialog({ onConfirm: () => Promise.reject(new Error('refused')) });
  await wait(0);
  await press('Confirm');
  expect(screen.getByText('refused')).toBeTruthy();
});

// No host is mounted here. The error is thrown inside the promise's executor, so the caller gets a
// rejection and not a synchronous throw.
test('without a host nothing can be asked', async () => {
  await expect(showAlertDialog({ title: 'Too early' })).rejects.toThrow('Missing alert dialog context');
  await expect(showConfirmDialog()).rejects.toThrow('Missing alert dialog context');
});

test('a dialog looks like the screen below it', async () => {
  renderInScreen(
    <>
      <ScreenTheme type="light" />
      <AlertDialogs />
    </>,
  );
  // No theme is passed, and the title prints the one it is drawn in, so the text shows what the
  // host has taken from the screen.
  void showAlertDialog({ title: <CurrentTheme>{({ theme }) => <Text>{theme}</Text>}</CurrentTheme> });
  await wait(0);
  expect(screen.getByText('light')).toBeTruthy();
});
