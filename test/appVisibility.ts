import { act } from '@testing-library/react';

/** Sends the app to the background, or brings it back. */
export function setAppVisible(isVisible: boolean) {
  Object.defineProperty(document, 'visibilityState', {
    configurable: true,
    value: isVisible ? 'visible' : 'hidden',
  });
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
}
