import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { ProfileModelDigital } from '@/features/profile/profile';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useEditModelDigitals } from './useEditModelDigitals';

const LIST = 'GET /v2/profiles/ana/model-digitals';
const REMOVE = 'POST /v2/profiles/ana/remove-model-digital';
const walk: ProfileModelDigital = { id: 1, shotType: 'walk_video', dateCreated: 0 };

function render(apiClient: PretendApi, initialDigitals?: readonly ProfileModelDigital[]) {
  return renderHook(() => useEditModelDigitals('ana', initialDigitals), {
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  }).result;
}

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
