import { fireEvent, screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WebsiteAnalyticsContent } from './WebsiteAnalyticsContent';

const SETTINGS = 'GET /v2/websites/by-slug/ana';
const COUNT = 'GET /v2/websites/5/visit-count';
const SERIES = 'GET /v2/websites/5/visit-time-series';
const TOP = 'GET /v2/websites/5/visit-top-metric';

function show(api: PretendApi) {
  const replace = vi.fn();
  renderInApp(<WebsiteAnalyticsContent onChangePeriod={() => {}} period="7d" profileSlug="ana" />, {
    apiClient: api,
    router: { replace },
  });
  return replace;
}

test('views in place of visitors: the chart and the lists follow, the counts stay', async () => {
  const api = new PretendApi()
    .on(SETTINGS, { websiteSettings: [{ id: 5, enabled: true }] })
    .on(COUNT, { websiteVisitMetric: [{ count: 1234 }] })
    .on(SERIES, { websiteVisitMetric: [] })
    .on(TOP, { websiteVisitMetric: [{ value: null, count: 3 }] });
  show(api);
  expect(await screen.findAllByText('1.2k')).toHaveLength(2);
  expect(await screen.findByText('No data')).toBeTruthy();
  expect(await screen.findByText('Direct / unknown')).toBeTruthy();

  fireEvent.click(screen.getByText('Pageviews'));
  await waitFor(() => expect(api.asked(TOP)).toHaveLength(8));
  expect(api.asked(SERIES).map(({ uniqueVisitors, interval }) => [uniqueVisitors, interval])).toEqual([
    ['true', 'day'],
    ['false', 'day'],
  ]);
  expect(api.asked(COUNT)).toHaveLength(2);
});

test('who has no website is led to where one begins', async () => {
  const replace = show(new PretendApi().on(SETTINGS, {}));
  await waitFor(() =>
    expect(replace).toHaveBeenCalledWith({
      routeName: 'settings-detail',
      params: { slug: 'ana', section: 'website' },
    }),
  );
});
