import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { useProfileNameSearch } from './useProfileNameSearch';
import { useRecentCollaborators } from './useRecentCollaborators';

const SEARCH = 'GET /v2/profile-search/by-name';
const mara = { ...ana, id: 8, slug: 'mara', fullName: 'Mara Anaya' };

function renderWithApi<TResult>(apiClient: PretendApi, useHook: (text: string) => TResult, text: string) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={apiClient} session={createSession()}>
      {children}
    </AppProviders>
  );
  return renderHook(useHook, { initialProps: text, wrapper });
}

test('of two quick texts only the last one shows, with the old results until then', async () => {
  const [first, second] = [createDelayedAnswer(), createDelayedAnswer()];
  const apiClient = new PretendApi().on(SEARCH, first.answer);
  const useSearch = (text: string) =>
    useProfileNameSearch({ text, showEmptyResults: true, otherProfiles: [mara] });
  const { result, rerender } = renderWithApi(apiClient, useSearch, '');
  expect(result.current.results?.map(({ profile }) => profile.slug)).toEqual(['mara']);

  rerender('an');
  apiClient.on(SEARCH, second.answer);
  rerender('ana');
  expect(result.current).toMatchObject({ loading: true, displayText: '' });

  await act(async () => second.resolve({ profile: [ana] }));
  await act(async () => first.resolve({ profile: [] }));
  expect(result.current).toMatchObject({ loading: false, displayText: 'ana', error: null });
  expect(result.current.results?.map(({ profile }) => profile.slug)).toEqual(['ana', 'mara']);
  expect(apiClient.requests.map(({ path }) => path.split('?')[1])).toEqual([
    'search=an&isCreditSearch=false&limit=50',
    'search=ana&isCreditSearch=false&limit=50',
  ]);
});

test('collaborators belong to the slug of now, and a failure means nobody', async () => {
  const late = createDelayedAnswer();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/recent-collaborators', late.answer)
    .on('GET /v2/profiles/mara/recent-collaborators', new Error('offline'));
  const { result, rerender } = renderWithApi(apiClient, useRecentCollaborators, 'ana');
  rerender('mara');
  await act(async () =>
    late.resolve({ boolean: [{ boolean: true }], collaborator: [{ profile: mara, count: 1 }] }),
  );
  expect(result.current).toEqual([]);
});
