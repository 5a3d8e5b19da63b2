import { fireEvent, screen } from '@testing-library/react';

import { getFindPeopleRoute } from '@/navigation/routeHelpers';

import { renderInApp } from '../../../../test/renderInApp';
import { useDiscoverRoute } from './useDiscoverRoute';

function Search() {
  const { filters, changeFilters } = useDiscoverRoute(getFindPeopleRoute);
  return <button onClick={() => changeFilters({ ...filters, cityName: 'Porto, Portugal' })}>Porto</button>;
}

test.each([
  { where: 'on the search', isFocused: true },
  { where: 'on a page that they opened since', isFocused: false },
])('a city that was found late leaves the member $where', ({ isFocused }) => {
  const [navigate, replaceParams] = [vi.fn(), vi.fn()];
  const route = { name: 'find-people', params: { refreshKey: '7' } };
  renderInApp(<Search />, { route, router: { navigate, replaceParams, isFocused: () => isFocused } });
  fireEvent.click(screen.getByText('Porto'));
  expect(navigate).toHaveBeenCalledTimes(isFocused ? 1 : 0);
  // They find it chosen when they come back.
  if (!isFocused) expect(replaceParams.mock.lastCall![0]).toMatchObject({ cityName: 'Porto, Portugal' });
});
