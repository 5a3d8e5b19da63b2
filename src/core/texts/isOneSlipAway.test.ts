import { isOneSlipAway } from './isOneSlipAway';

test.each([
  ['odette', 'odete', true],
  ['odete', 'odette', true],
  ['odette', 'odetta', true],
  ['odette', 'odtete', true],
  ['odette', 'odette', true],
  ['odette', 'odtte', true],
  ['odette', 'odeta', false],
  ['odette', 'dotete', false],
  ['odette', 'ode', false],
])('%s for %s: %s', (one, other, isAway) => expect(isOneSlipAway(one, other)).toBe(isAway));
