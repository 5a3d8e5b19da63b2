import { act, renderHook } from '@testing-library/react';

import { LEAVING, useSubmitRequest } from './useSubmitRequest';

test.each([
  { what: 'a result', request: async () => 'sent', gives: null, req: { loading: false, data: 'sent' } },
  { what: 'a step to the next screen', request: async () => LEAVING, gives: null, req: { loading: true } },
  {
    what: 'a failure',
    request: () => Promise.reject(new Error('offline')),
    gives: new Error('offline'),
    req: { loading: false, error: new Error('offline') },
  },
])('a request that ends with $what leaves the view so: $req', async ({ request, gives, req }) => {
  const { result } = renderHook(() => useSubmitRequest());
  await act(async () => expect(await result.current[1](request)).toEqual(gives));
  expect(result.current[0]).toEqual({ data: null, error: null, ...req });

  // Back on this screen, the member may send again.
  act(() => result.current[2].reset());
  expect(result.current[0]).toEqual({ loading: false, data: null, error: null });
});
