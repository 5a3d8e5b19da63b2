import {
  getAllProfileLevelOptions,
  getFullSubscriptionPlanName,
  getProfileLevelSortOrder,
  getShortSubscriptionPlanName,
} from './profileLevels';

test.each([
  ['creative', 'founding', 'PRO', 'Pelgra PRO', 5],
  ['creative', 'elite', 'ELITE', 'Pelgra ELITE', 4],
  ['creative', 'basic', 'Basic', 'Basic', 1000],
  ['publisher', 'founding', 'Premium', 'Premium Publisher', 3],
  ['publisher', 'elite', 'Elite', 'Elite Publisher', 2],
  ['agency', 'pro', 'Premium', 'Premium Agency', 1],
  ['agency', 'elite', 'Elite', 'Basic Agency', 0], // no such plan is sold
  ['business', 'basic', 'Basic', 'Basic Business', 1000],
])('a %s at the level "%s" is "%s" or "%s" and has the rank %d', (accountType, level, short, full, rank) => {
  expect(getShortSubscriptionPlanName(level, accountType)).toBe(short);
  expect(getFullSubscriptionPlanName(level, accountType)).toBe(full);
  expect(getProfileLevelSortOrder(accountType, level)).toBe(rank);
});

test('organisations cannot be founding members', () => {
  const labels = (type?: 'creative' | 'organization') =>
    getAllProfileLevelOptions(type).map(({ label }) => label);
  expect(labels('organization')).toEqual(['Basic', 'Premium', 'Elite']);
  expect(labels('creative')).toEqual(['Basic', 'PRO', 'PRO', 'ELITE']);
  expect(labels()).toEqual(['basic', 'pro', 'founding', 'elite']);
});
