import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { Session } from '@/core/session/session';
import { getValue, removeValue, setValue } from '@/core/storage/storage';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { SensitiveContentProvider, useSensitiveContentState } from './SensitiveContentProvider';

const STORAGE_KEY = 'pelgraAlwaysShowSensitiveContent';
const HOUR = 3_600_000;

function renderItem(key: string, session: Session = {}) {
  return renderHook((props) => useSensitiveContentState({ ...props, hasSensitiveContent: true }), {
    initialProps: { key },
    wrapper: ({ children }: { children: ReactNode }) => (
      <AppProviders apiClient={new PretendApi()} session={session}>
        <SensitiveContentProvider>{children}</SensitiveContentProvider>
      </AppProviders>
    ),
  });
}

afterEach(() => removeValue(STORAGE_KEY));

test('an uncovered item stays so for an hour, in every view of it', () => {
  vi.useFakeTimers({ now: 1_000_000 });
  const { result } = renderItem('work-a');
  act(() => result.current.toggleShowSensitive?.());
  expect(result.current.showSensitive).toBe(true);

  vi.setSystemTime(1_000_000 + HOUR - 1);
  expect(renderItem('work-a').result.current.showSensitive).toBe(true);
  vi.setSystemTime(1_000_000 + HOUR);
  expect(renderItem('work-a').result.current.showSensitive).toBe(false);
  vi.useRealTimers();
});

test('a view that turns to another item covers it', () => {
  const { result, rerender } = renderItem('work-b');
  act(() => result.current.toggleShowSensitive?.());
  rerender({ key: 'work-c' });
  expect(result.current.showSensitive).toBe(false);
  rerender({ key: 'work-b' });
  act(() => result.current.toggleShowSensitive?.());
  expect(renderItem('work-b').result.current.showSensitive).toBe(false);
});

test('the choice comes from the device, unless the member is quicker', async () => {
  await setValue(STORAGE_KEY, true);
  const { result } = renderItem('work-d', createSession());
  await waitFor(() => expect(result.current.alwaysShowSensitive).toBe(true));
  expect(result.current.toggleShowSensitive).toBeNull();

  await setValue(STORAGE_KEY, false);
  const quick = renderItem('work-d', createSession()).result;
  act(() => quick.current.toggleAlwaysShowSensitive());
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(quick.current.alwaysShowSensitive).toBe(true);
  expect(await getValue(STORAGE_KEY)).toBe(true);
});
