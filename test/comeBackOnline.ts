import { waitFor } from '@testing-library/react';

/**
 * The network is back: it is told until the screen shows `expected`. On a busy machine a view that has just drawn its
 * failure does not listen yet.
 */
export async function comeBackOnline(expected: () => unknown) {
  await waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expected();
  });
}
