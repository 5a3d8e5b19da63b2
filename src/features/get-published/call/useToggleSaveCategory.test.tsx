import { act, renderHook } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import * as paths from '@/navigation/paths/navigateToPath';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createCall } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { useToggleSaveCategory } from './useToggleSaveCategory';

const call = createCall({ id: 1 });

function createApp({
  isStored = true,
  session = createSession(),
}: { isStored?: boolean; session?: Session } = {}) {
  const apiClient = new PretendApi()
    .on('POST /v2/submission-categories/1/save', {})
    .on('POST /v2/submission-categories/1/unsave', {});
  const store = createStore({ submissionCategoriesBySlugs: isStored ? { 'vela/call-1': call } : {} });
  const toggle = async (options?: Parameters<typeof useToggleSaveCategory>[0], saved = false) => {
    const { result } = renderHook(() => useToggleSaveCategory(options), {
      wrapper: ({ children }) => (
        <AppProviders apiClient={apiClient} session={session} store={store}>
          {children}
        </AppProviders>
      ),
    });
    return act(() => result.current({ ...call, saved }));
  };
  const isSaved = () => store.getState().submissionCategoriesBySlugs?.['vela/call-1']?.saved;
  return {
    apiClient,
    toggle,
    isSaved,
    sent: () => apiClient.requests.map(({ name }) => name.split('/').at(-1)),
  };
}

test.each([
  { saved: false, sends: 'save' },
  { saved: true, sends: 'unsave' }, // a list that was read earlier has it as not saved
])('a call that shows as saved $saved: one press sends "$sends"', async ({ saved, sends }) => {
  const { toggle, isSaved, sent } = createApp();
  expect(await toggle({}, saved)).toBe(true);
  expect(isSaved()).toBe(!saved);
  expect(sent()).toEqual([sends]);
});

test('a call that no list delivered is saved on demand only', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { toggle, sent } = createApp({ isStored: false });
  expect(await toggle()).toBe(false);
  expect(warn).toHaveBeenCalledWith('Missing category', 1);
  expect(await toggle({ abortIfMissingFromState: false })).toBe(true);
  expect(sent()).toEqual(['save']);
});

test('a visitor is asked to sign up first', async () => {
  const go = vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
  const { toggle, isSaved, sent } = createApp({ session: {} });
  expect(await toggle()).toBe(false);
  expect(go).toHaveBeenCalledWith(expect.stringContaining('source=saveCategory'));
  expect([isSaved(), sent()]).toEqual([false, []]);
});
