import { act, renderHook } from '@testing-library/react';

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
