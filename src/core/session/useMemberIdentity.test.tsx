import { renderHook } from '@testing-library/react';

import { clearAmplitude, initAmplitude } from '@/core/tracking/analytics';
import { Sentry } from '@/core/tracking/reportError';

import { createSession } from '../../../test/members';
import type { Session } from './session';
import { useMemberIdentity } from './useMemberIdentity';

vi.mock('@/core/tracking/analytics', async (importOriginal) => ({
  ...(await importOriginal<typeof import('@/core/tracking/analytics')>()),
  initAmplitude: vi.fn(async () => true),
  clearAmplitude: vi.fn(async () => {}),
}));
vi.mock('@/core/tracking/reportError', () => {
  const setUser = vi.fn();
  return { Sentry: { configureScope: (change: (scope: object) => void) => change({ setUser }), setUser } };
});
const { setUser } = Sentry as unknown as { setUser: ReturnType<typeof vi.fn> };

test('crash reports and analytics follow the member', () => {
  const { rerender } = renderHook(({ session }) => useMemberIdentity(session), {
    initialProps: { session: null as Session | null },
  });
  expect(clearAmplitude).not.toHaveBeenCalled();

  rerender({ session: createSession() });
  rerender({ session: { ...createSession(), account: { email: 'new@example.com' } } });
  expect(setUser.mock.calls).toEqual([[{ id: '7', slug: 'ana', fullName: 'Ana Prado' }]]);
  expect(initAmplitude).toHaveBeenCalledOnce();

  rerender({ session: createSession({ fullName: 'Ana P.' }) });
  expect(initAmplitude).toHaveBeenCalledTimes(2);

  rerender({ session: {} });
  expect(setUser).toHaveBeenLastCalledWith(null);
  expect(clearAmplitude).toHaveBeenCalledOnce();
});
