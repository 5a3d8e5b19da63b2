import { act, fireEvent, screen } from '@testing-library/react';

import { useContentCategoriesFollowed } from '@/features/photos/genres/useContentCategoriesFollowed';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useFeed } from './useFeed';

const GENRES = 'GET /v2/works/content-categories/top';
const FOR_YOU = 'GET /v2/works/multi-feed';
const OF_ALL = 'GET /v2/works/feedV2';

const follow = (...slugs: string[]) => ({
  contentCategoryContentCountsDetail: slugs.map((slug) => ({ contentCategory: { slug, followed: true } })),
});

function Feed() {
  const { collection, lacksGenres, refresh, refreshGenres } = useFeed();
  const shown = collection.loading ? 'loading' : collection.works?.map(({ slug }) => slug).join();
  return (
    <>
      <button onClick={() => refresh()}>{`${shown}${lacksGenres ? ', follow more genres' : ''}`}</button>
      <button onClick={() => lacksGenres && refreshGenres()}>Come back</button>
    </>
  );
}

function GenreElsewhere() {
  const { follow: followGenre } = useContentCategoriesFollowed(null);
  return <button onClick={() => followGenre('fashion')}>Follow fashion</button>;
}

/** For a member who follows only a genre of which nothing may show. */
async function openFeed() {
  const apiClient = new PretendApi()
    .on(GENRES, follow('boudoir'))
    .on(FOR_YOU, { work: [] })
    .on(OF_ALL, { work: [createWork({ id: 1 })] });
  const view = (
    <>
      <Feed />
      <GenreElsewhere />
    </>
  );
  renderInApp(view, { apiClient, route: { name: 'feed-screen' }, router: {} });
  return { apiClient, feed: await screen.findByText('w1, follow more genres') };
}

test('who follows only genres of which nothing may show gets the photos of all, until there are some', async () => {
  const { apiClient, feed } = await openFeed();
  expect([FOR_YOU, OF_ALL].map((name) => apiClient.asked(name).length)).toEqual([1, 1]);

  const lost = createDelayedAnswer();
  apiClient.on(FOR_YOU, lost.answer).on(OF_ALL, { work: [createWork({ id: 3 })] });
  fireEvent.click(feed);
  await screen.findByText('w3, follow more genres');
  await act(async () => lost.reject(new Error('No network')));
  screen.getByText('w3, follow more genres');

  apiClient.on(FOR_YOU, { work: [createWork({ id: 2 })] });
  fireEvent.click(feed);
  await screen.findByText('w2');
});

test('whose genres have no photos finds those of a genre that they followed elsewhere', async () => {
  const { apiClient } = await openFeed();
  apiClient
    .on('POST /v2/content-categories/fashion/follow', {})
    .on(GENRES, follow('boudoir', 'fashion'))
    .on(FOR_YOU, { work: [createWork({ id: 2 })] });
  fireEvent.click(screen.getByText('Follow fashion'));
  fireEvent.click(screen.getByText('Come back'));
  await screen.findByText('w2');
});
