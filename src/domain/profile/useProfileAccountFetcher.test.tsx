import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/api/ApiError';
import type { LoggedInSession } from '@/core/session/session';
import { addAccountToStoreState } from '@/core/store/accountStore';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import type { ManagedRep } from './profile';
import { useProfileAccountFetcher } from './useProfileAccountFetcher';

type Options = Parameters<typeof useProfileAccountFetcher>[2];

const session = createSession();
const bo = createSession({ id: 8, slug: 'bo', fullName: 'Bo Lind' });
const cy = createSession({ id: 9, slug: 'cy', fullName: 'Cy Moss' });
const accountPath = ({ profile }: LoggedInSession) => `GET /v2/profiles/${profile.slug}/account`;

function renderFetcher(
  apiClient: PretendApi,
  slug: string | null,
  options?: Options,
  viewer: LoggedInSession = session,
) {
  const store = createStore({
    ...getEmptyStoreState(),
    accountsById: { 8: bo },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={apiClient} store={store} session={viewer}>
      {children}
    </AppProviders>
  );
  const view = renderHook(
    (props: { slug: string | null }) => useProfileAccountFetcher(viewer, props.slug, options),
    {
      wrapper,
      initialProps: { slug },
    },
  );
  return { ...view, store };
}

test("a stranger's settings are refused, unless the view shows no settings", async () => {
  const apiClient = new PretendApi().on(accountPath(bo), { session: [bo] });
  const { result } = renderFetcher(apiClient, 'bo');
  await waitFor(() =>
    expect(result.current.error?.message).toBe('You do not have permission to view these settings'),
  );
  expect(result.current).toMatchObject({ account: null, loading: false });

  const { result: open } = renderFetcher(apiClient, 'bo', { skipPermissionsCheck: true });
  await waitFor(() => expect(open.current.account).toEqual(bo));
});

test('the own account is there at once, and its refresh renews the session', async () => {
  const apiClient = new PretendApi()
    .on(accountPath(session), { session: [session] })
    .on('GET /v2/app-session', { session: [session] });
  const { result } = renderFetcher(apiClient, 'ana', { useViewer: true });
  expect(result.current.account).toBe(session);
  await waitFor(() => expect(apiClient.received('GET /v2/app-session')).toHaveLength(1));

  const requestCount = apiClient.requests.length;
  await act(() => result.current.refresh({ revalidate: false }));
  expect(apiClient.requests).toHaveLength(requestCount);
});

test('whom a team has let go hears of it everywhere, once a page of theirs is refused', async () => {
  const vela = { ...bo.profile, slug: 'vela', profileType: 'organization' as const };
  const managedReps = [{ managedProfile: vela }] as unknown as ManagedRep[];
  const apiClient = new PretendApi()
    .on(
      'GET /v2/profiles/vela/account',
      new ApiError(new Response(), { status: 'unauthorized' }, { url: '' }),
    )
    .on('GET /v2/app-session', { session: [session] });
  renderFetcher(apiClient, 'vela', {}, { ...session, detail: { ...session.detail, managedReps } });
  await waitFor(() => expect(apiClient.received('GET /v2/app-session')).toHaveLength(1));
});

test("the store's copy spares the request", () => {
  const apiClient = new PretendApi();
  const { result } = renderFetcher(apiClient, 'bo', { defaultValueFromStore: true, revalidate: false });
  expect(result.current.account?.profile.slug).toBe('bo');
  expect(apiClient.requests).toEqual([]);
});

test('an account that is open shows what changes elsewhere, be it its name in the address', async () => {
  const apiClient = new PretendApi().on(accountPath(cy), { session: [cy] });
  const { result, store } = renderFetcher(apiClient, 'cy', { skipPermissionsCheck: true });
  await waitFor(() => expect(result.current.account).toEqual(cy));
  const renamed = { ...cy, profile: { ...cy.profile, slug: 'cy-moss' } };
  act(() => store.setState((state) => addAccountToStoreState(state, renamed)));
  expect(result.current.account).toEqual(renamed);
});

test.each(['answer', 'failure'])('a late %s for an earlier profile changes nothing', async (outcome) => {
  const late = createDelayedAnswer();
  const apiClient = new PretendApi().on(accountPath(bo), late.answer).on(accountPath(cy), { session: [cy] });
  const { result, rerender } = renderFetcher(apiClient, 'bo', { skipPermissionsCheck: true });
  rerender({ slug: 'cy' });
  await waitFor(() => expect(result.current.account).toEqual(cy));

  await act(async () =>
    outcome === 'answer' ? late.resolve({ session: [bo] }) : late.reject(new Error('late')),
  );
  expect(result.current).toMatchObject({ account: cy, loading: false, error: null });
});

test('a profile that is no longer asked for is not loading', async () => {
  const apiClient = new PretendApi().on(accountPath(bo), createDelayedAnswer().answer);
  const { result, rerender } = renderFetcher(apiClient, 'bo');
  expect(result.current.loading).toBe(true);
  rerender({ slug: null });
  expect(result.current.loading).toBe(false);
});
