import { screenLoaders } from './screens';

describe('screens still to come', () => {
  for (const [name, load] of Object.entries(screenLoaders)) if (typeof load !== 'function') test.todo(name);
});
