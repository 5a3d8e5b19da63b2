import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { FeatureFlagProvider } from '@/core/settings/featureFlags';
import { getApprovedGenreOptions } from '@/core/vocabulary/genres';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { useContentCategorySuggestionsWithTrendCount } from './useContentCategorySuggestionsWithTrendCount';

const CREDITED = 'GET /v2/profiles/ana/submissions-credited-on/top-content-categories';

const topCatsReq = {
  loading: false,
  error: null,
  data: getApprovedGenreOptions().map(({ value, label }) => ({
    slug: value,
    label,
    postsPerMonth: 10,
    followerCount: 0,
    followed: null,
  })),
};

function createApi() {
  return new PretendApi()
    .on('GET /v2/profiles/ana/latest-works', { work: [] })
    .on('GET /v2/profiles/ana/private-works', { work: [] })
    .on(CREDITED, { contentCategory: ['fashion', 'beauty', 'men', 'street'].map((slug) => ({ slug })) })
    .on('GET /v2/profiles/bo/latest-works', {
      work: ['men', 'portrait', 'nature'].map((primaryCategory, id) => createWork({ id, primaryCategory })),
    });
}

function renderLists(apiClient: PretendApi, referringProfileSlug: string | null = null) {
  const { result } = renderHook(
    () =>
      useContentCategorySuggestionsWithTrendCount({
        topCatsReq,
        forProfileSlug: 'ana',
        referringProfileSlug,
        excludeGenres: ['wedding'],
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <AppProviders apiClient={apiClient} session={createSession()}>
          <FeatureFlagProvider>{children}</FeatureFlagProvider>
        </AppProviders>
      ),
    },
  );
  return result;
}

const getSlugs = (list: readonly { slug: string }[] | null | undefined) => list?.map(({ slug }) => slug);

beforeEach(() => void vi.useFakeTimers());

test('suggestions of the member come before those of the referrer, and leave the other lists', async () => {
  const lists = renderLists(createApi(), 'bo');
  expect(lists.current.data).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(10));

  const { suggestedCats, topCats, sensitiveCats } = lists.current.data!;
  expect(getSlugs(suggestedCats)).toEqual(['fashion', 'beauty', 'men', 'street', 'portrait']);
  expect(suggestedCats![0]).toMatchObject({ postsPerMonth: 10, followerCount: null });
  expect(getSlugs(sensitiveCats)).toEqual(['artistic-nude', 'boudoir', 'glamour']);
  expect(topCats).toHaveLength(28 - 5 - 3 - 1);
});

test('suggestions that come too late never show, and no genre is lost', async () => {
  const slow = createDelayedAnswer();
  const lists = renderLists(createApi().on(CREDITED, slow.answer));
  await act(() => vi.advanceTimersByTimeAsync(2900));
  expect(lists.current.data).toBeNull();

  await act(() => vi.advanceTimersByTimeAsync(200));
  expect(lists.current.data).toMatchObject({ suggestedCats: null });
  await act(async () => slow.resolve({ contentCategory: [{ slug: 'fashion' }] }));
  expect(lists.current.data!.suggestedCats).toBeNull();
  expect(lists.current.data!.topCats).toHaveLength(28 - 3 - 1);
});
