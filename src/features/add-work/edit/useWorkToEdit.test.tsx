import { act, renderHook } from '@testing-library/react';

import { change } from '@/core/requests/changes';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { useWorkToEdit } from './useWorkToEdit';

test('an edit begins with what the last one is still storing, not with an older copy', async () => {
  const work = createWork();
  let caption = '';
  const apiClient = new PretendApi().on('GET /v2/works/w1', () => ({ work: [{ ...work, caption }] }));
  const saving = createDelayedAnswer();
  void change('photos/w1/caption', saving.answer);

  const { result } = renderHook(() => useWorkToEdit('w1'), {
    wrapper: ({ children }) => (
      <AppProviders
        apiClient={apiClient}
        session={createSession()}
        store={createStore({ ...getEmptyStoreState(), worksBySlug: { w1: work } })}
      >
        {children}
      </AppProviders>
    ),
  });
  await act(async () => {});
  expect(result.current.data).toBeNull();

  caption = 'Sea';
  await act(async () => saving.resolve({}));
  expect(result.current.data).toMatchObject({ caption: 'Sea' });
});
