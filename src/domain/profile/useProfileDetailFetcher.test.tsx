import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import type { Profile } from './profile';
import { useProfileDetailFetcher } from './useProfileDetailFetcher';

const anaInFull: Profile = { ...ana, detail: { bio: 'Portraits' } };
const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye', detail: {} };

type Options = Parameters<typeof useProfileDetailFetcher>[2];

function setUp(apiClient: PretendApi, slug: string, options: Options, stored: readonly Profile[] = []) {
  const profilesBySlug = Object.fromEntries(stored.map((profile) => [profile.slug, profile]));
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug });
  const view = renderHook((shown: string) => useProfileDetailFetcher(shown, null, options), {
    initialProps: slug,
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
  return { store, ...view };
}

test('a profile of a card shows while the rest is fetched', async () => {
  const api = new PretendApi().on('GET /v2/profiles/ana', { profile: [anaInFull] });
  const { result } = setUp(api, 'ana', { revalidate: false }, [ana]);
  expect(result.current.data).toEqual(ana);
  await waitFor(() => expect(result.current.data).toEqual(anaInFull));
  expect(result.current.loading).toBe(false);
});

test('a stored profile with its detail is enough when asked so', async () => {
  const api = new PretendApi().on('GET /v2/profiles/ana', { profile: [anaInFull] });
  const { result } = setUp(api, 'ana', { revalidate: false }, [anaInFull]);
  expect(api.requests).toEqual([]);
  await act(() => result.current.refresh());
  expect(api.requests).toHaveLength(1);
});

test('a late answer for the profile before changes nothing on screen', async () => {
  const late = createDelayedAnswer();
  const onSlugChange = vi.fn();
  const api = new PretendApi().on('GET /v2/profiles/ana', late.answer);
  api.on('GET /v2/profiles/ben', { profile: [ben] });

  const { result, rerender, store } = setUp(api, 'ana', { onSlugChange });
  rerender('ben');
  await waitFor(() => expect(result.current).toMatchObject({ data: ben, loading: false }));
  await act(async () => late.resolve({ profile: [{ ...anaInFull, slug: 'ana.prado' }] }));

  expect(result.current).toMatchObject({ data: ben, loading: false, error: null });
  expect(onSlugChange).not.toHaveBeenCalled();
  expect(store.getState().profilesBySlug).toHaveProperty(['ana.prado']);
});

test('a renamed profile tells its new slug; a failure leaves what is shown', async () => {
  const onSlugChange = vi.fn();
  const renamed = { ...anaInFull, slug: 'ana.prado' };
  const api = new PretendApi().on('GET /v2/profiles/ana', { profile: [renamed] });
  api.on('GET /v2/profiles/ana.prado', new Error('No network'));

  const { result, rerender } = setUp(api, 'ana', { onSlugChange });
  await waitFor(() => expect(onSlugChange).toHaveBeenCalledWith('ana.prado'));
  expect(result.current.data).toEqual(renamed); // also for screens that keep the old slug
  rerender('ana.prado');
  await waitFor(() => expect(result.current.error?.message).toBe('No network'));
  expect(result.current.data).toEqual(renamed);
});

test('views that show together share one request, and a later one asks again', async () => {
  const api = new PretendApi().on('GET /v2/profiles/ana', { profile: [anaInFull] });
  const wrapper = ({ children }: { readonly children: ReactNode }) => (
    <AppProviders apiClient={api} session={createSession()}>
      {children}
    </AppProviders>
  );
  const show = () =>
    renderHook(() => [useProfileDetailFetcher('ana'), useProfileDetailFetcher('ana')] as const, { wrapper });
  const { result } = show();
  await waitFor(() => expect(result.current.map(({ data }) => data)).toEqual([anaInFull, anaInFull]));
  expect(api.requests).toHaveLength(1);
  await waitFor(() => expect(result.current[1].loading).toBe(false));
  await act(() => result.current[0].refresh());
  expect(api.requests).toHaveLength(2);
});
