/*
 * Checks how long toasts stay, how they can be sent away, and what happens to messages around the
 * end of a session. The first cases mount the toast host alone, under fake timers. The session
 * cases mount the dialog host beside it and read the messages of both through one function. They
 * expect a message to be held back while a logout runs, then shown if the member is still there
 * and dropped if not.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ApiClient } from '@/core/api/ApiClient';
import { endSession } from '@/core/session/sessionEnd';
import { sessionLogoutRef } from '@/core/session/sessionLogoutRef';

import { drag, wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { AlertDialogs, showAlertDialog, showConfirmDialog } from './alertDialogs';
import { tellFailure } from './tellFailure';
import { ActionFeedbackItems, showActionFeedback } from './toasts';

beforeEach(() => {
  vi.useFakeTimers();
  // Gives each element a fixed size of 400 by 900, so measurements do not depend on a real layout.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 400, 900));
});

test('toasts stand below each other, and each leaves when its own time is over', async () => {
  renderInScreen(<ActionFeedbackItems />);
  showActionFeedback({ type: 'info', message: 'Draft saved', duration: 2000 });
  showActionFeedback({ type: 'error', message: 'Not sent', duration: 4000 });
  await wait(0);
  expect(screen.getAllByText(/saved|sent/).map((text) => text.textContent)).toEqual([
    'Draft saved',
    'Not sent',
  ]);

  // After 3000 ms the toast with 2000 is over and the one with 4000 is not; 2000 ms later, at
  // 5000, that one has gone as well.
  await wait(3000);
  expect(screen.queryByText('Draft saved')).toBeNull();
  expect(screen.getByText('Not sent')).toBeTruthy();
  await wait(2000);
  expect(screen.queryByText('Not sent')).toBeNull();
});

test('undo takes the action back once and hides the toast', async () => {
  const undo = vi.fn();
  renderInScreen(<ActionFeedbackItems />);
  showActionFeedback({ type: 'info', message: 'Archived', duration: 5000, undo });
  await wait(300);
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  // The button can still be found during the exit, so this press must not undo a second time.
  fireEvent.click(screen.getByRole('button', { name: 'Undo' })); // while it leaves
  await wait(1000);
  expect(undo).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Archived')).toBeNull();
});

// Both upward drags cover 60, in 8 steps or in 60, so the speed decides and not the distance. The
// same speed downwards leaves the toast where it is.
test.each([
  { how: 'a fling up', distance: -60, steps: 8, leaves: true },
  { how: 'a slow drag up', distance: -60, steps: 60, leaves: false },
  { how: 'a drag down', distance: 60, steps: 8, leaves: false },
])('$how sends the toast away: $leaves', async ({ distance, steps, leaves }) => {
  renderInScreen(<ActionFeedbackItems />);
  // A minute is far longer than the waits below, so the toast cannot leave just because its time
  // is over.
  showActionFeedback({ type: 'info', message: 'Saved', duration: 60_000 });
  await wait(500);
  await drag(screen.getByText('Saved'), distance, steps);
  await wait(3000);
  expect(screen.queryAllByText('Saved')).toHaveLength(leaves ? 0 : 1);
});

test('while the app loads there is no host, and that is no failure', () => {
  // Nothing is rendered, so the reference to the host is empty and the message is dropped without
  // an error.
  expect(() => showActionFeedback({ type: 'info', message: 'Saved' })).not.toThrow();
});

/**
 * Returns a reader for the texts that begin with "Not", which is why the messages in the cases
 * below all do.
 */
function renderHosts() {
  renderInScreen(
    <>
      <ActionFeedbackItems />
      <AlertDialogs />
    </>,
  );
  return () => screen.queryAllByText(/^Not/).map(({ textContent }) => textContent);
}

// A logout of 500 ms is over at the second check, 900 ms in. The hanging one would take 60 s, but
// the wait is capped at 5000, so the messages must appear although that logout has not finished.
test.each([
  { ends: 'logs the member out', takes: 500, hasLeft: true, told: [] },
  { ends: 'fails', takes: 500, hasLeft: false, told: ['Not sent', 'Not saved'] },
  { ends: 'hangs', takes: 60_000, hasLeft: false, told: ['Not sent', 'Not saved'] },
])('what fails as a session runs out is told once the logout $ends: $told', async (logout) => {
  const read = renderHosts();
  sessionLogoutRef.current = () => new Promise((resolve) => setTimeout(resolve, logout.takes));
  endSession(() => logout.hasLeft);
  sessionLogoutRef.current = null;
  showActionFeedback({ type: 'error', message: 'Not sent' });
  void showAlertDialog({ message: 'Not saved' });
  await wait(400);
  // At 400 ms no logout has ended yet, so nothing may be told in any of the three cases.
  expect(read()).toEqual([]);
  await wait(Math.min(logout.takes, 5000));
  expect(read()).toEqual(logout.told);
});

test('what fails only after its member has left is told to nobody, and no question waits for an answer', async () => {
  vi.stubGlobal('fetch', async () => Response.json({ status: 'unauthenticated' }));
  const read = renderHosts();
  const apiClient = new ApiClient();
  const request = apiClient.post('/x');
  // The handler does what a view might do on a failure: it shows a toast and asks whether to try
  // again.
  const saving = request.catch(() => {
    showActionFeedback({ type: 'error', message: 'Not sent' });
    return showConfirmDialog({ message: 'Not saved. Again?' });
  });
  apiClient.dropOpenRequests();
  // The question is answered with false without being drawn; a promise left pending would hold up
  // the code that awaits it.
  await expect(saving).resolves.toBe(false);
  await wait(500);
  // The same error, handled later and by another path, must still count as one for nobody.
  await request.catch((error: unknown) => tellFailure(error, 'Not found, either')); // after another look
  vi.unstubAllGlobals();
  await wait(500);
  expect(read()).toEqual([]);

  // The silence belongs to the dropped request and not to the hosts: a message with no tie to it
  // is shown as usual.
  showActionFeedback({ type: 'error', message: 'Not known' }); // to whoever is there now
  await wait(500);
  expect(read()).toEqual(['Not known']);
});
