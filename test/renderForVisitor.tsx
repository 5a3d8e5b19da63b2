import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { FingerprintContext } from '@/core/session/FingerprintContext';

import { renderInApp } from './renderInApp';

const phone = { getFingerprintData: async () => null };

/** Draws a view as a part of the whole app, for somebody who isn't logged in. */
export function renderForVisitor(view: ReactNode, options: Parameters<typeof renderInApp>[1] = {}) {
  return renderInApp(<FingerprintContext value={phone}>{view}</FingerprintContext>, {
    session: {},
    ...options,
  });
}

/** The service refuses what somebody did, and says why. */
export function createUserError(errorType: string, data: object = {}): ApiError {
  return new ApiError(new Response(), { status: 'userError', data: { errorType, ...data } }, { url: '' });
}

/** There was no network. */
export const createNetworkError = () => new ApiError(undefined, undefined, { url: '' });

/** Presses what says these words, once all that was drawn before is at work. */
export async function press(words: string) {
  const found = await screen.findAllByText(words);
  await act(async () => {});
  await act(async () => void fireEvent.click(found[0]!));
}
