// @vitest-environment happy-dom
import { measureLanding } from '../test/measureLanding';
import { note } from './figures';

test('a page of works lands in a long feed', () => {
  // A time above 25 is shown as over, but doesn't fail the run.
  note('50 works landing among 10,000', measureLanding(10_000), 25, 'ms');
});
