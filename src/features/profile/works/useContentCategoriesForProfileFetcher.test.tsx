import { renderHook, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useContentCategoriesForProfileFetcher } from './useContentCategoriesForProfileFetcher';

const MINUTES = 60_000;

test.each([
  { age: 5 * MINUTES - 1000, requests: 0, slugs: ['beauty'] },
  { age: 5 * MINUTES, requests: 1, slugs: ['fashion'] },
])('a list of $age ms takes $requests requests', async ({ age, requests, slugs }) => {
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/works/content-categories/top', {
    contentCategoryContentCountsDetail: [{ contentCategory: { slug: 'fashion' } }],
  });
  const stored = { private: { dateRefreshed: Date.now() - age, slugs: ['beauty'] } };
  const store = createStore({ ...getEmptyStoreState(), profileTopContentCategoriesBySlug: { ana: stored } });

  const { result } = renderHook(
    () => useContentCategoriesForProfileFetcher({ profileSlug: 'ana', sort: 'private' }),
    {
      wrapper: ({ children }) => (
        <AppProviders apiClient={apiClient} session={createSession()} store={store}>
          {children}
        </AppProviders>
      ),
    },
  );
  await waitFor(() => expect(result.current.req.data).toEqual(slugs));
  expect(apiClient.requests).toHaveLength(requests);
});
