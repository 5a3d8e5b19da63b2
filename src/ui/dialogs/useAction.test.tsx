import { act, renderHook } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { showAlertDialog } from './alertDialogs';
import { useAction } from './useAction';

vi.mock('./alertDialogs', () => ({ showAlertDialog: vi.fn(async () => 'primary') }));

test('a second press sends nothing; a failure is told, and the next press counts again', async () => {
  const { result } = renderHook(() => useAction('Unable to save'));
  const send = vi.fn(async () => Promise.reject(new Error('offline')));
  const run = () => result.current[1](send);

  await act(async () => expect(await Promise.all([run(), run()])).toEqual([false, false]));
  expect(send).toHaveBeenCalledOnce();
  expect(showAlertDialog).toHaveBeenCalledWith(expect.objectContaining({ message: 'Unable to save' }));
  expect(result.current[0]).toBe(false);

  send.mockResolvedValue(undefined as never);
  await act(async () => expect(await run()).toBe(true));
});

test('what the service refused is read again while the button is busy, and told then', async () => {
  vi.mocked(showAlertDialog).mockClear();
  const refresh = vi.fn(async () => expect(showAlertDialog).not.toHaveBeenCalled());
  const { result } = renderHook(() => useAction('Unable to save', refresh));
  const refusal = new ApiError(new Response(), { status: 'userError' }, { url: '' });
  await act(async () => expect(await result.current[1](() => Promise.reject(refusal))).toBe(false));
  expect(refresh).toHaveBeenCalledOnce();
  expect(showAlertDialog).toHaveBeenCalledOnce();
});
