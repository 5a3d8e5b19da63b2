import { screen } from '@testing-library/react';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useLoveWorksFeed } from './useLoveWorksFeed';

const FEED = 'GET /v2/works/multi-feed';
const inputs = { viewerSlug: 'ana', followedGenres: [{ slug: 'glamour' }], refreshKey: 1, enabled: true };

function PhotoCount() {
  const { works } = useLoveWorksFeed(inputs);
  return works && `${works.length} photos`;
}

test('genres without photos to show give way to all genres', async () => {
  const apiClient = new PretendApi();
  const isOfOwnGenres = () => apiClient.asked(FEED).at(-1)?.useFollowedCategoriesAsDefault === 'true';
  apiClient.on(FEED, () => ({ work: isOfOwnGenres() ? [] : [createWork()] }));

  renderInApp(<PhotoCount />, { apiClient });
  await screen.findByText('1 photos');
  expect(apiClient.asked(FEED)).toHaveLength(2);
});
