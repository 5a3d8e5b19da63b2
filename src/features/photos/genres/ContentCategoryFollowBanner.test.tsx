import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ContentCategoryFollowBanner } from './ContentCategoryFollowBanner';
import { ContentCategoryFollowPromptModal } from './ContentCategoryFollowPromptModal';

const navigateToPath = vi.hoisted(() => vi.fn());
vi.mock('@/navigation/paths/navigateToPath', () => ({ navigateToPath }));

const FOLLOW = 'POST /v2/content-categories/fashion/follow';

function createApi() {
  return new PretendApi()
    .on('GET /v2/works/content-categories/top', {
      contentCategoryContentCountsDetail: [{ contentCategory: { slug: 'fashion' }, trendingWorkCount: 240 }],
    })
    .on('GET /v2/profiles/ana/latest-works', { work: [] })
    .on('GET /v2/profiles/ana/private-works', { work: [] })
    .on('GET /v2/profiles/ana/submissions-credited-on/top-content-categories', { contentCategory: [] })
    .on(FOLLOW, {});
}

beforeEach(() => {
  vi.stubGlobal(
    'fetch',
    vi.fn(async () => Response.json({ fashion: { slug: 'w1' }, food: 'no work' })),
  );
});
afterEach(() => vi.unstubAllGlobals());

const press = (name: string | RegExp) => fireEvent.click(screen.getAllByRole('button', { name })[0]!);

test('the banner leads to the genres; what is followed there is known when it is done', async () => {
  const apiClient = createApi();
  const store = createStore(getEmptyStoreState());
  const onDone = vi.fn(() => expect(store.getState().topContentCategories).toBeNull());
  renderInApp(<ContentCategoryFollowBanner onDone={onDone} type="primary" />, { apiClient, store });
  press('Follow Genres');
  await screen.findByText('120 posts / month');
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
    'Follow some genres',
    'Top genres',
    'Sensitive genres',
  ]);

  press(/^Fashion/); // nothing to pick: the whole card follows
  await screen.findByRole('button', { name: 'Followed: Fashion' });
  expect(apiClient.received(FOLLOW)).toHaveLength(1);

  press('Done');
  press('Done');
  await waitFor(() => expect(onDone).toHaveBeenCalledOnce());
  expect(screen.queryByText('Top genres')).toBeNull();
});

test('with a choice to make, the card picks its genre and the button still only follows', async () => {
  const apiClient = createApi();
  const onSelect = vi.fn();
  const onClose = vi.fn();
  renderInApp(<ContentCategoryFollowPromptModal onClose={onClose} onSelect={onSelect} />, { apiClient });
  await screen.findByText('120 posts / month');
  await act(async () => press('Follow: Fashion'));
  expect(onSelect).not.toHaveBeenCalled();

  press(/^Food/);
  expect(onSelect).toHaveBeenCalledExactlyOnceWith('food');
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
});

test('a visitor is sent to log in and follows nothing', async () => {
  const apiClient = createApi();
  const store = createStore(getEmptyStoreState());
  const session = {};
  renderInApp(<ContentCategoryFollowPromptModal followOnly onClose={() => {}} />, {
    apiClient,
    session,
    store,
  });
  await screen.findByText('120 posts / month');
  press('Follow: Fashion');
  expect(navigateToPath).toHaveBeenCalledExactlyOnceWith(
    expect.stringMatching(/^\/start\?source=followCategory/),
  );
  expect(store.getState().contentCategoriesFollowedSet).toBeUndefined();
});
