import { act, renderHook } from '@testing-library/react';

import { useAutoUpdater } from './useAutoUpdater';

const mocks = vi.hoisted(() => ({
  isUpdateAvailable: vi.fn(async () => false),
  fetchUpdate: vi.fn(async () => {}),
  reloadApp: vi.fn(async () => {}),
  showAlertDialog: vi.fn(),
  reportError: vi.fn(),
  changeAppState: (_state: string) => {},
}));
vi.mock('@/platform/updates', () => mocks);
vi.mock('@/ui/dialogs/alertDialogs', () => mocks);
vi.mock('@/core/tracking/reportError', () => mocks);
vi.mock('@/platform/appState', () => ({
  getAppState: () => 'active',
  onAppState: (listener: (state: string) => void) => {
    mocks.changeAppState = listener;
    return () => {};
  },
}));

const start = () => renderHook(() => useAutoUpdater({})).result.current;
const comeBack = () =>
  act(async () => {
    mocks.changeAppState('background');
    mocks.changeAppState('active');
  });

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => vi.restoreAllMocks());

test('at the start the app goes over to an update at once', async () => {
  mocks.isUpdateAvailable.mockResolvedValueOnce(true);
  const status = start();
  expect(status.current).toBe('checking');
  await vi.waitFor(() => expect(status.current).toBe('checked'));
  expect(mocks.fetchUpdate).toHaveBeenCalled();
  expect(mocks.reloadApp).toHaveBeenCalled();
  expect(mocks.showAlertDialog).not.toHaveBeenCalled();
});

test('a member who comes back is asked, once at a time', async () => {
  const status = start();
  await vi.waitFor(() => expect(status.current).toBe('checked'));

  let answer: (result: string | null) => void = () => {};
  mocks.isUpdateAvailable.mockResolvedValue(true);
  mocks.showAlertDialog.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await comeBack();
  await comeBack();
  expect(mocks.showAlertDialog).toHaveBeenCalledTimes(1);
  expect(mocks.reloadApp).not.toHaveBeenCalled();

  await act(async () => answer('primary'));
  expect(mocks.reloadApp).toHaveBeenCalledTimes(1);
  mocks.isUpdateAvailable.mockResolvedValue(false);
});

test.each([
  { message: 'There are no updates available on the channel', reports: 0 },
  { message: 'Failed to check for update', reports: 0 },
  { message: 'Disk full', reports: 1 },
])('a check that fails with "$message" ends like any other', async ({ message, reports }) => {
  mocks.isUpdateAvailable.mockRejectedValueOnce(new Error(message));
  const status = start();
  await vi.waitFor(() => expect(status.current).toBe('checked'));
  expect(mocks.reportError).toHaveBeenCalledTimes(reports);
});
