import { fireEvent, screen } from '@testing-library/react';

import { DEFAULT_DISCOVER_FILTERS } from '@/features/discover/filters/discoverFilters';
import type { RouteRecord } from '@/navigation/routeNames';

import { renderInApp } from '../../../../test/renderInApp';
import { JobBoardOfferingList } from './JobBoardOfferingList';

test('from people nearby a way leads to those around the world, wherever the member lives', async () => {
  vi.spyOn(console, 'warn').mockReturnValue(); // nothing answers the search for neighbours
  const navigate = vi.fn<(route: RouteRecord) => void>();
  const lisbon = { cityName: 'Lisbon, Portugal', lat: 38.7, lon: -9.1, country: 'PT', nearYou: true };
  renderInApp(
    <JobBoardOfferingList
      filters={{ ...DEFAULT_DISCOVER_FILTERS, ...lisbon, specialtyName: 'Model' }}
      paddingLeft={0}
    />,
    { router: { navigate } },
  );
  fireEvent.click(await screen.findByRole('link', { name: 'Find More People' }));
  const { params } = navigate.mock.lastCall![0];
  expect(params).toMatchObject({
    specialtyName: 'Model',
    cityName: null,
    lat: null,
    lon: null,
    nearYou: null,
  });
});
