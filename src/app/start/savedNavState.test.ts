import { readNavState } from './savedNavState';

test('a restored tab tree shows the tab that was left, not the one opened by name before', () => {
  const tabs = {
    index: 4,
    routes: [{ name: 'feed' }, { name: 'menu' }, {}, {}, { name: 'jobs', params: { tab: 'a' } }],
  };
  tabs.routes = tabs.routes.map((route) => ({ name: 'menu', ...route }));
  const params = { screen: 'tab-nav', params: { screen: 'menu' } };

  expect(readNavState({ index: 0, routes: [{ name: 'tab-nav-stack', params, state: tabs }] })).toEqual({
    index: 0,
    routes: [{ name: 'tab-nav-stack', params: {}, state: tabs }],
  });
});

test.each([
  null,
  'feed',
  {},
  { routes: [] },
  { routes: [{ name: 5 }] },
  { routes: [{ name: 'profile' }], index: 3 },
  { routes: [{ name: 'tab-nav-stack', state: { routes: 'x' } }] },
])('%o is no navigation state', (value) => {
  expect(readNavState(value)).toBeNull();
});
