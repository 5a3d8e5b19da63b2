import { placeholders } from './placeholders';
import { type ScreenName, screenLoaders } from './screens';

const missing = (Object.keys(screenLoaders) as ScreenName[]).filter((name) => !screenLoaders[name]);

describe('screens still to come', () => {
  for (const name of missing) test.todo(name);
});

test('every screen still to come says what it will be, and no other does', () => {
  expect(Object.keys(placeholders).toSorted()).toEqual(missing.toSorted());
});
