import { parseProfileSearchParams } from './profileSearchParams';

test('criteria from a query are typed, and missing ones have their defaults', () => {
  expect(
    parseProfileSearchParams({ secLevels: '10, 20 ,30', locked: 'yes', muted: false, cityId: '0' }),
  ).toMatchObject({
    secLevels: [10, 20, 30],
    locked: false,
    muted: false,
    orgRep: null,
    cityId: 0,
    specialtyNames: [],
    organizationAccountTypes: null,
    sortBy: 'id',
    limit: 50,
  });
});

test('an empty piece of a list selects nobody', () => {
  const { profileIds, secLevels } = parseProfileSearchParams({ profileIds: [], secLevels: '30,' });
  expect([profileIds, secLevels]).toEqual([[], [30]]); // 0 would be everybody without an account
});
