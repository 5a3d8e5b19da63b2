import { changeState } from './changeOpenScreens';

const work = (id: number) => ({ key: `work-${id}`, name: 'work', params: { id } });
const list = (id: number | null) => ({ key: 'list', name: 'list', params: { id } });
const feed = { key: 'feed', name: 'feed' };
const inTabs = (screen: object) => ({
  key: 'tabs',
  name: 'tabs',
  state: { type: 'tab', index: 1, routes: [feed, screen] },
});

/** Work 7 is gone: its own screens close, a list only forgets it. */
const forget = (routes: readonly object[]) => {
  const state = { index: routes.length - 1, routes } as Parameters<typeof changeState>[0];
  return changeState(state, ({ name, params }) =>
    params.id !== 7 ? params : name === 'work' ? null : { ...params, id: null },
  );
};

test.each([
  { name: 'in front', open: [feed, list(7), work(7)], left: [feed, list(null)] },
  { name: 'below another', open: [feed, work(7), work(8)], left: [feed, work(8)] },
  { name: 'within a tab', open: [inTabs(list(7)), work(7)], left: [inTabs(list(null))] },
  { name: 'alone', open: [work(7)], left: [work(7)] },
])('what is gone is not gone back to: $name', ({ open, left }) => {
  expect(forget(open)).toEqual({ index: left.length - 1, routes: left });
});
