import { act, fireEvent, renderHook, screen } from '@testing-library/react';

import { getContentCategoryRoute, getWorkSearchRoute } from '@/navigation/routeHelpers';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useWorkContentCategories } from './useWorkContentCategories';
import { WorkDetailItemCommentBar } from './WorkDetailItemCommentBar';

const tags = ['global-feed', 'fashion', 'ai'];

test.each([
  { primaryCategory: 'fashion', links: ['AI', 'More like this'] },
  { primaryCategory: 'ai', links: ['More like this'] },
])('a $primaryCategory work leads on to $links', async ({ primaryCategory, links }) => {
  const onAddComment = vi.fn();
  const apiClient = new PretendApi();
  const work = createWork({ tags, primaryCategory });
  renderInApp(<WorkDetailItemCommentBar onAddComment={onAddComment} work={work} />, { apiClient });
  await act(async () => {});
  expect(screen.getAllByRole('link').map((link) => link.getAttribute('aria-label'))).toEqual(links);

  fireEvent.click(screen.getByRole('button', { name: 'Add comment...' }));
  expect(onAddComment).toHaveBeenCalledExactlyOnceWith('text');
  expect(apiClient.requests).toEqual([]);
});

test('a private photo takes no comments, and asks for none', async () => {
  const work = createWork({ isPrivate: true });
  renderInApp(<WorkDetailItemCommentBar onAddComment={() => {}} work={work} />);
  await act(async () => {});
  expect(screen.queryByText('Add comment...')).toBeNull();
  expect(screen.getByRole('link', { name: 'More like this' })).toBeTruthy();
});

test('the counts of a work that was left behind are not shown for the next one', async () => {
  const slow = createDelayedAnswer();
  const createCounts = (slug: string) => ({
    contentCategoryContentCountsDetail: [{ contentCategory: { slug }, trendingWorkCount: 20 }],
  });
  const apiClient = new PretendApi()
    .on('GET /v2/content-categories/fashion', slow.answer)
    .on('GET /v2/content-categories/men', createCounts('men'));

  const { result, rerender } = renderHook(
    ({ primaryCategory }) =>
      useWorkContentCategories({ work: { primaryCategory, tags: [] }, fetchInfo: true }),
    {
      initialProps: { primaryCategory: 'fashion' },
      wrapper: ({ children }) => (
        <AppProviders apiClient={apiClient} session={createSession()}>
          {children}
        </AppProviders>
      ),
    },
  );
  await act(async () => rerender({ primaryCategory: 'men' }));
  await act(async () => slow.resolve(createCounts('fashion')));
  expect(result.current.primaryCategory).toMatchObject({ slug: 'men', postsPerMonth: 10 });
});

test('routes: a feed may choose its own type, a search always says where it began', () => {
  expect(getContentCategoryRoute({ slug: 'beauty', feedType: null })).toEqual({
    routeName: 'category-feed',
    params: { type: 'popular', category: 'beauty' },
  });
  expect(getContentCategoryRoute({ slug: 'beauty', feedParams: { type: 'latest' } }).params).toMatchObject({
    type: 'latest',
  });
  expect(getWorkSearchRoute({ workSlug: 'w1', source: 'link' }, 'feed').params).toEqual({
    workSlug: 'w1',
    source: 'feed',
  });
});
