import { act, render, waitFor } from '@testing-library/react';

import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';

test('an old login is upgraded once, after the first screen', async () => {
  const upgrade = 'POST /v2/upgrade-legacy-session';
  const apiClient = new PretendApi().on(upgrade, {});
  const app = (
    <AppProviders apiClient={apiClient} session={{ ...createSession(), legacySession: true }}>
      {null}
    </AppProviders>
  );
  const { rerender } = render(app);
  expect(apiClient.requests).toEqual([]);

  markFirstScreenShown();
  await act(whenFirstScreenShown);
  await waitFor(() =>
    expect(apiClient.received(upgrade)).toEqual([{ appPlatform: 'android', fingerprintData: null }]),
  );
  rerender(app);
  expect(apiClient.requests).toHaveLength(1);
});
