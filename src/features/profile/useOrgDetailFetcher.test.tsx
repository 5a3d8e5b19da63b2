import { renderHook, waitFor } from '@testing-library/react';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import type { Profile } from './profile';
import { useOrgDetailFetcher } from './useOrgDetailFetcher';

const vela: Profile = { ...ana, slug: 'vela', profileType: 'organization' };

function setUp(apiClient: PretendApi, profile: Profile) {
  return renderHook(() => useOrgDetailFetcher(profile), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
}

function createApi() {
  return new PretendApi()
    .on('GET /v2/profiles/vela/cover-works', { work: [] })
    .on('GET /v2/profiles/vela/submission-categories', { submissionCategory: [] })
    .on('GET /v2/profiles/vela/posted-job-posts', { jobPost: [{ id: 3, slug: 'abc' }] });
}

test('an organisation without calls has its data all the same', async () => {
  const { result } = setUp(createApi(), vela);
  await waitFor(() => expect(result.current.data).not.toBeNull());
  expect(result.current).toMatchObject({
    loading: false,
    data: { slug: 'vela', covers: [], submissionCategories: [], jobPosts: [{ slug: 'abc' }] },
  });
});

test('one failure keeps all parts out of the store', async () => {
  const api = createApi().on('GET /v2/profiles/vela/cover-works', new Error('No network'));
  const { result } = setUp(api, vela);
  await waitFor(() => expect(result.current.error?.message).toBe('No network'));
  expect(result.current).toMatchObject({ loading: false, data: null });
});

test('people have no such data', () => {
  const api = createApi();
  expect(setUp(api, ana).result.current).toMatchObject({ loading: false, data: null });
  expect(api.requests).toEqual([]);
});
