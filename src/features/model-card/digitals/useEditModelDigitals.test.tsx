import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { createStore, type Store } from '@/core/store/store';
import type { ProfileModelDigital } from '@/domain/profile/profile';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { useEditModelDigitals } from './useEditModelDigitals';

const LIST = 'GET /v2/profiles/ana/model-digitals';
const ADD = 'POST /v2/profiles/ana/add-model-digital';
const REMOVE = 'POST /v2/profiles/ana/remove-model-digital';
const walk: ProfileModelDigital = { id: 1, shotType: 'walk_video', dateCreated: 0 };

function renderEditor(
  apiClient: PretendApi,
  initialDigitals?: readonly ProfileModelDigital[],
  store?: Store,
) {
  return renderHook((known) => useEditModelDigitals({ forProfile: ana, initialDigitals: known }), {
    initialProps: initialDigitals,
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
}

const render = (...args: Parameters<typeof renderEditor>) => renderEditor(...args).result;

test('the list is asked for only by who does not know it', async () => {
  const apiClient = new PretendApi().on(LIST, { profileModelDigital: [walk] });
  const editor = render(apiClient);
  await waitFor(() => expect(editor.current.digitals).toEqual([walk]));
  render(apiClient, []);
  expect(apiClient.asked(LIST)).toHaveLength(1);
});

test('a digital that could not be removed stays, with the reason, until it can', async () => {
  const apiClient = new PretendApi().on(REMOVE, new Error('Offline'));
  const editor = render(apiClient, [walk]);
  await act(() => editor.current.removeDigital(walk));
  expect(editor.current).toMatchObject({ digitals: [walk], error: { message: 'Offline' } });

  apiClient.on(REMOVE, {}).on(LIST, { profileModelDigital: [] });
  await act(() => editor.current.removeDigital(walk));
  expect(editor.current).toMatchObject({ digitals: [], error: null });
});

test('a refresh that brings nothing new is no change', async () => {
  const known = [walk];
  const editor = render(new PretendApi().on(LIST, { profileModelDigital: [{ ...walk }] }), known);
  await act(() => editor.current.refreshDigitals());
  expect(editor.current.digitals).toBe(known);
});

test('a film that arrives after the editor was closed shows on the card', async () => {
  const store = createStore({ profilesBySlug: { ana: { ...ana, detail: { digitals: [] } } } });
  const stored = createDelayedAnswer();
  const apiClient = new PretendApi().on(ADD, stored.answer).on(LIST, { profileModelDigital: [walk] });
  const { result, unmount } = renderEditor(apiClient, [], store);
  const uploadInfo = { originalFileName: 'walk.mp4', uuid: 'u1', extension: 'mp4' };
  const added = result.current.addDigital({ shotType: 'walk_video', uploadInfo });
  unmount();
  stored.resolve({ profileModelDigital: [walk] });
  await added;
  expect(store.getState().profilesBySlug?.ana?.detail?.digitals).toEqual([walk]);
});

test('a digital that an earlier editor was still sending shows, and can be removed', async () => {
  const apiClient = new PretendApi().on(REMOVE, {}).on(LIST, { profileModelDigital: [] });
  const { result, rerender } = renderEditor(apiClient, []);
  rerender([walk]);
  expect(result.current.digitals).toEqual([walk]);
  await act(() => result.current.removeDigital(walk));
  expect(result.current.digitals).toEqual([]);
});
