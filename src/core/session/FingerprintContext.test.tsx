import { act, cleanup, render } from '@testing-library/react';

import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';

import { AppProviders } from '../../../test/AppProviders';
import { setAppVisible } from '../../../test/appVisibility';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { FingerprintContextProvider } from './FingerprintContext';

const REPORT = 'POST /v2/add-login-session-user-agent';
const MINUTE = 60_000;
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

let address: string;

beforeAll(async () => {
  markFirstScreenShown();
  await whenFirstScreenShown();
});
beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  address = '192.0.2.1';
  vi.stubGlobal('fetch', async () => Response.json({ ip: address }));
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  setAppVisible(true);
});

function renderApp() {
  const apiClient = new PretendApi().on(REPORT, {}).on('GET /v2/app-session', { session: [createSession()] });
  render(
    <AppProviders apiClient={apiClient} session={createSession()}>
      <FingerprintContextProvider>{null}</FingerprintContextProvider>
    </AppProviders>,
  );
  return () => apiClient.received(REPORT);
}

test('a new address is reported once, 5 seconds after the member came', async () => {
  const getReports = renderApp();
  await pass(4999);
  expect(getReports()).toEqual([]);
  await pass(1);
  expect(getReports()).toEqual([{ appPlatform: 'android', fingerprintData: null }]);

  setAppVisible(false);
  await pass(6 * MINUTE);
  setAppVisible(true);
  await pass(5000);
  expect(getReports()).toHaveLength(1);

  address = '192.0.2.2';
  setAppVisible(false);
  await pass(6 * MINUTE);
  setAppVisible(true);
  await pass(5000);
  expect(getReports()).toHaveLength(2);
});

test('a short absence is ignored whole: the next return counts from the first departure', async () => {
  const getReports = renderApp();
  await pass(5000);
  address = '192.0.2.2';
  setAppVisible(false);
  await pass(2 * MINUTE);
  setAppVisible(true);
  await pass(MINUTE);
  expect(getReports()).toHaveLength(1);

  setAppVisible(false);
  await pass(3 * MINUTE);
  setAppVisible(true);
  await pass(5000);
  expect(getReports()).toHaveLength(2);
});

test('leaving within the 5 seconds cancels the report', async () => {
  const getReports = renderApp();
  await pass(4000);
  setAppVisible(false);
  await pass(MINUTE);
  expect(getReports()).toEqual([]);
});
