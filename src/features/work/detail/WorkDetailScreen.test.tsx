import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';
import { navigationRef } from '@/navigation/router';

import { comeBackOnline } from '../../../../test/comeBackOnline';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { WorkDetailScreen } from './WorkDetailScreen';

const Stack = createStackNavigator();
const collection = 'feed/popular/';
const works = [1, 2, 3].map((id) =>
  createWork({ id, credits: [createCredit({ creditedProfile: { id: 10 + id, fullName: `Maker ${id}` } })] }),
);

async function openWork(params: object, apiClient = new PretendApi(), session = createSession()) {
  for (const work of works) apiClient.on(`GET /v2/works/${work.slug}`, { work: [work] });
  apiClient.on('POST /v2/content-view', {});
  const store = createStore(getEmptyStoreState());
  store.setState((prevState) =>
    addWorksToCollectionStoreState({
      prevState,
      collectionId: collection,
      newWorks: works,
      position: 0,
      complete: true,
    }),
  );
  await act(async () => {
    renderInApp(
      <NavigationContainer
        initialState={{
          routes: [{ name: 'feed' }, { name: 'standalone-work-detail', params: { collection, ...params } }],
        }}
        ref={navigationRef}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen component={() => null} name="feed" />
          <Stack.Screen component={WorkDetailScreen} name="standalone-work-detail" />
        </Stack.Navigator>
      </NavigationContainer>,
      { apiClient, session, store },
    );
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  return { apiClient, store };
}

const getFocused = () => (navigationRef.current!.getCurrentRoute()!.params as { slug: string }).slug;

/** Scrolls the column of works. */
async function scrollTo(top: number) {
  const column = document.getElementById('window')!;
  await act(async () => {
    column.scrollTop = top;
    fireEvent.scroll(column);
    await new Promise((resolve) => setTimeout(resolve, 150));
  });
}

test('each photo that a member comes to is counted once', async () => {
  const { apiClient, store } = await openWork({ slug: 'w2' });
  await scrollTo(1100);
  expect(getFocused()).toBe('w3');
  expect(store.getState().workCollectionsById![collection]!.focusedSlug).toBe('w3');
  expect(apiClient.received('POST /v2/content-view')).toEqual([
    { contentType: 'work', slug: 'w2' },
    { contentType: 'work', slug: 'w3' },
  ]);
});

test('a photo that a member stays with is read again, and one that they pass by is not', async () => {
  const { apiClient } = await openWork({ slug: 'w1' });
  await scrollTo(550);
  expect(getFocused()).toBe('w2');
  await scrollTo(1100);
  expect(getFocused()).toBe('w3');
  await waitFor(() => expect(apiClient.asked('GET /v2/works/w3')).toHaveLength(1));
  expect(apiClient.asked('GET /v2/works/w2')).toEqual([]);
});

test.each([
  ['true', true],
  ['1', false],
])('a link with more=%s', async (more, isOpen) => {
  await openWork({ slug: 'w1', more });
  expect(screen.queryByRole('button', { name: 'View Loves' }) !== null).toBe(isOpen);
});

test('the number above those who love a photo counts them, also whoever came meanwhile', async () => {
  const { apiClient } = await openWork({ slug: 'w1', more: true });
  apiClient
    .on('GET /v2/works/w1/loves', { love: [{ profile: ana }] })
    .on('GET /v2/works/w1', { work: [{ ...works[0], loveCount: 1 }] });
  fireEvent.click(await screen.findByRole('button', { name: 'View Loves' }));
  await screen.findByRole('heading', { name: '1 love' });
});

test('a photo whose list fails stands alone and says so, with all that it can do', async () => {
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/works', new Error('Bad gateway'));
  await openWork({ slug: 'w1', collection: 'profile/ana/latest', more: true }, apiClient);
  await screen.findByRole('button', { name: 'View Loves' });
  expect(screen.getByText('The other photos could not be loaded.')).toBeTruthy();
});

const kept = createWork({ id: 9, credits: [createCredit({ showInPortfolio: false })] });

test.each([
  { portfolio: 'lacks it', listed: works },
  { portfolio: 'was read before', listed: [...works, kept] },
])(
  'a photo that its maker hid can be seen by a link, also if the portfolio $portfolio',
  async ({ listed }) => {
    const portfolio = createDelayedAnswer();
    const apiClient = new PretendApi()
      .on('GET /v2/works/w9', { work: [kept] })
      .on('GET /v2/profiles/ana/hot-works', portfolio.answer);
    await openWork({ slug: 'w9', collection: 'profile/ana/hot' }, apiClient);
    expect(screen.getAllByRole('button', { name: 'Share' })).toHaveLength(1);
    expect(screen.queryByText('Hidden')).toBeNull();

    await act(async () => portfolio.resolve({ work: listed }));
    await waitFor(() => expect(screen.getAllByRole('button', { name: 'Share' }).length).toBeGreaterThan(1));
    expect(screen.queryByText('Hidden')).toBeNull();
  },
);

test('a photo that was opened without a network comes by itself, and so does its list', async () => {
  const offline = new ApiError(undefined, undefined, { url: '' });
  const apiClient = new PretendApi()
    .on('GET /v2/works/w9', offline)
    .on('GET /v2/profiles/ana/latest-works', offline);
  const { store } = await openWork({ slug: 'w9', collection: 'profile/ana/latest' }, apiClient);
  await screen.findByRole('button', { name: 'Go Back' });

  const photo = createWork({ id: 9, credits: [] });
  apiClient
    .on('GET /v2/works/w9', { work: [photo] })
    .on('GET /v2/profiles/ana/latest-works', { work: works });
  await comeBackOnline(() => screen.getAllByRole('button', { name: 'Share' }));
  await waitFor(() =>
    expect(store.getState().workCollectionsById!['profile/ana/latest']!.slugs).toEqual(['w1', 'w2', 'w3']),
  );
});

test('what lies over a photo closes when the photo is gone', async () => {
  const gone = new ApiError(new Response(), { status: 'notFound', payload: [] }, { url: '' });
  const apiClient = new PretendApi();
  const opening = openWork({ slug: 'w1', more: true }, apiClient);
  apiClient.on('GET /v2/works/w1', gone);
  await opening;
  await screen.findByText('Removed');
  expect(screen.queryByRole('button', { name: 'View Loves' })).toBeNull();
});

test.each([
  { who: 'waits', front: 'feed' },
  { who: 'has moved on to another photo', movesOn: true, front: 'standalone-work-detail' },
])('a deletion is asked for once, and closes its photo for who $who', async ({ movesOn, front }) => {
  const deletion = createDelayedAnswer();
  const apiClient = new PretendApi().on('DELETE /v2/works/w2', deletion.answer);
  const { store } = await openWork({ slug: 'w2', more: true }, apiClient, createSession({ id: 12 }));
  fireEvent.click(await screen.findByRole('button', { name: 'Delete Photo' }));
  const question = await waitFor(() => {
    const [, button] = screen.getAllByRole('button', { name: 'Delete Photo' });
    return button ?? expect.fail('no question');
  });
  fireEvent.click(question);
  fireEvent.click(await screen.findByRole('button', { name: 'Delete Photo', busy: true }));
  if (movesOn) await scrollTo(1100);

  await act(async () => deletion.resolve({}));
  expect(apiClient.received('DELETE /v2/works/w2')).toHaveLength(1);
  expect(store.getState().worksBySlug!.w2!.deletedDate).not.toBeNull();
  expect(navigationRef.current!.getCurrentRoute()!.name).toBe(front);
});
