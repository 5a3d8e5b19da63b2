import { act, renderHook } from '@testing-library/react';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useMessages } from './useMessages';

const MESSAGES = 'GET /v2/profiles/ana/conversations/5/messages';

test('after a refresh older messages go on where they ended, past the pages that are there already', async () => {
  const stored = Array.from({ length: 350 }, (_, index) => ({ id: 350 - index, dateCreated: 350 - index }));
  const apiClient = new PretendApi().on(MESSAGES, async () => {
    const { beforeId = '1000' } = apiClient.asked(MESSAGES).at(-1)!;
    return { message: stored.filter(({ id }) => id < Number(beforeId)).slice(0, 100) };
  });
  const { result } = renderHook(() => useMessages({ slug: 'ana', conversationId: 5 }), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
  const countAfter = async (load: () => unknown) => {
    await act(async () => void load());
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    return result.current.req.data?.length;
  };
  expect(await countAfter(() => {})).toBe(100);
  expect(await countAfter(() => result.current.fetchMore())).toBe(200);
  expect(await countAfter(() => result.current.refresh())).toBe(200);
  expect(await countAfter(() => result.current.fetchMore())).toBe(300);
  expect(await countAfter(() => result.current.fetchMore())).toBe(350);
});
