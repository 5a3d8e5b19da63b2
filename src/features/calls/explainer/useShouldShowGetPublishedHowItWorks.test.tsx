import { renderHook, waitFor } from '@testing-library/react';

import { getValue, removeValue } from '@/core/storage/storage';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useShouldShowGetPublishedHowItWorks } from './useShouldShowGetPublishedHowItWorks';

const KEY = 'shouldShowGetPublishedHowItWorks';
const unfinished = { status: 'unfinished' };

afterEach(() => removeValue(KEY));

test.each([
  { sent: [], shows: true, stored: null },
  { sent: [unfinished], shows: true, stored: null },
  { sent: [{ status: 'rejected' }], shows: false, stored: false },
  { sent: [unfinished, unfinished], shows: false, stored: false },
  { sent: new Error('Offline'), shows: true, stored: null },
])('after $sent, submitting is explained: $shows', async ({ sent, shows, stored }) => {
  const answer = sent instanceof Error ? sent : { submission: sent };
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/submissions', answer);
  const { result } = renderHook(useShouldShowGetPublishedHowItWorks, {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
  expect(result.current[0]).toBeNull();
  await waitFor(() => expect(result.current[0]).toBe(shows));
  expect(await getValue(KEY)).toBe(stored);
});
