import { validateWorkPreferences } from './validateWorkPreferences';

test.each([
  { rateType: 'hourly', rate: null, problems: { rate: true } },
  { rateType: 'daily', rate: 0, problems: { rate: true } },
  { rateType: 'daily', rate: '0', problems: {} }, // typed, so it is meant
  { rateType: 'negotiable', rate: null, problems: {} },
  { rateType: 'hourly', rate: null, paidProjects: false, problems: {} },
] as const)('$rateType, $rate: $problems', ({ problems, ...settings }) => {
  const first = { paidProjects: true, unpaidCollaborations: false, currencyCode: 'EUR' };
  expect(validateWorkPreferences({ ...first, ...settings })).toEqual(problems);
});
