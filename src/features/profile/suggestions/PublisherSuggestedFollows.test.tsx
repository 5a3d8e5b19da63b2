import { waitFor } from '@testing-library/react';

import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { PublisherSuggestedFollows } from './PublisherSuggestedFollows';

test('suggestions come without sensitive photos, also for who always shows them', async () => {
  localStorage.setItem('pelgraAlwaysShowSensitiveContent', 'true');
  const api = new PretendApi()
    .on('GET /v2/works/feed', { work: [] })
    .on('GET /v2/works/multi-feed', { work: [] });
  renderInApp(<PublisherSuggestedFollows profile={vela} />, { apiClient: api });
  await waitFor(() => expect(api.asked('GET /v2/works/feed').length).toBeGreaterThan(0));
  await new Promise((resolve) => setTimeout(resolve, 50)); // the choice is read from the device meanwhile
  expect(api.asked('GET /v2/works/feed').at(-1)).toMatchObject({ excludeSensitiveContent: 'true' });
});
