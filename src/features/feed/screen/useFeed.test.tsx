import { act, fireEvent, screen } from '@testing-library/react';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useFeed } from './useFeed';

const FOR_YOU = 'GET /v2/works/multi-feed';
const OF_ALL = 'GET /v2/works/feedV2';

function Feed() {
  const { collection, lacksGenres, refresh } = useFeed();
  const shown = collection.loading ? 'loading' : collection.works?.map(({ slug }) => slug).join();
  return <button onClick={() => refresh()}>{`${shown}${lacksGenres ? ', follow more genres' : ''}`}</button>;
}

test('who follows only genres of which nothing may show gets the photos of all, until there are some', async () => {
  const followed = { contentCategory: { slug: 'boudoir', followed: true } };
  const apiClient = new PretendApi()
    .on('GET /v2/works/content-categories/top', { contentCategoryContentCountsDetail: [followed] })
    .on(FOR_YOU, { work: [] })
    .on(OF_ALL, { work: [createWork({ id: 1 })] });
  renderInApp(<Feed />, { apiClient, route: { name: 'feed-screen' }, router: {} });
  const feed = await screen.findByText('w1, follow more genres');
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
