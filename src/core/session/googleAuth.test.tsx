import { act, renderHook } from '@testing-library/react';

import * as googleAccount from '@/platform/googleAccount';

import { useGoogleAuth } from './googleAuth';

vi.mock('@/platform/googleAccount', () => ({
  configure: vi.fn(),
  checkPlayServices: vi.fn(async () => {}),
  signIn: vi.fn(),
  isCancel: (error: Error) => error.message === 'cancelled',
}));

test.each([
  {
    answer: async () => ({ serverAuthCode: 'code' }),
    data: { type: 'success', authMode: 'native', authCode: 'code' },
  },
  { answer: () => Promise.reject(new Error('cancelled')), data: { type: 'cancel' } },
  { answer: () => Promise.reject(new Error('no services')), error: { message: 'no services' } },
])('the sign-in ends with $data$error.message', async ({ answer, data, error }) => {
  vi.mocked(googleAccount.signIn).mockImplementation(answer);
  const { result } = renderHook(() => useGoogleAuth());
  await act(() => result.current.authenticationPrompt());
  expect(result.current.authReq.loading).toBe(false);
  if (data) expect(result.current.authReq).toMatchObject({ data, error: null });
  else expect(result.current.authReq.error).toMatchObject(error!);
});
