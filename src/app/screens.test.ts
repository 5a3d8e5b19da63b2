import { placeholders } from './placeholders';
import { type ScreenName, screenLoaders } from './screens';

const missing = (Object.keys(screenLoaders) as ScreenName[]).filter((name) => !screenLoaders[name]);

describe('screens still to come', () => {
  for (const name of missing) test.todo(name);
});

test('a placeholder says what will be there', () => {
  expect(missing.filter((name) => !placeholders[name])).toEqual([]);
});
