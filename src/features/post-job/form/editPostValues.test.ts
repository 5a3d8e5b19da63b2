import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

import { createJobPost } from '../../../../test/jobPosts';
import {
  type EditPostValues,
  findMissingValue,
  getEditPostChanges,
  getEditPostUpdates,
  getEditPostValues,
  hasPaymentChanged,
} from './editPostValues';

const lisbon = { displayName: 'Lisbon, Portugal', country: 'PT', lat: 38.7, lon: -9.1 };

test.each([
  { name: 'a paid one', stored: {} },
  { name: 'one that looks for three people', stored: { maxAcceptedContracts: 3 } },
  { name: 'one without an amount', stored: { currencyMajorPart: 0 } },
  {
    name: 'an unpaid one',
    stored: { isPaid: false, rateType: null, currencyMajorPart: null, currencyMinorPart: null },
  },
  {
    name: 'a scouting post',
    stored: { jobType: 'scouting', rateType: 'negotiable', currencyMajorPart: null, currencyMinorPart: null },
  },
  { name: 'one for the whole world', stored: { requiredCountryCode: null } },
] as const)('a post that nobody changed stays as it is: $name', ({ stored }) => {
  const post = createJobPost(stored);
  const updates = getEditPostUpdates(post, getEditPostValues(post, null));
  expect(hasPaymentChanged(post, updates)).toBe(false);
  expect(updates).toEqual(getJobPostUpdateValues(post, {}));
  expect(getEditPostChanges(post, updates, { genres: ['fashion'] })).toEqual({ updates: {} });
});

test('a post without a place and a currency starts with those of its poster', () => {
  const post = createJobPost({ targetLocation: null, targetLocationRadiusMiles: 0, currencyCode: '' });
  expect(getEditPostValues(post, lisbon)).toMatchObject({
    city: lisbon,
    radiusMiles: 60,
    isCountryOnly: true,
    currencyCode: 'USD',
  });
});

const change = (changes: Partial<EditPostValues>, stored = {}) => {
  const post = createJobPost(stored);
  return { post, updates: getEditPostUpdates(post, { ...getEditPostValues(post, null), ...changes }) };
};

test.each([
  { changes: { amount: '10.5' }, gives: { currencyMajorPart: 10, currencyMinorPart: 50 } },
  { changes: { amount: null }, gives: { currencyMajorPart: 0, currencyMinorPart: 0 } },
  { changes: { rateType: 'negotiable' }, gives: { currencyMajorPart: null, currencyMinorPart: null } },
  { changes: { isCountryOnly: false }, gives: { requiredCountryCode: null } },
  { changes: { howMany: 'one' }, gives: { maxAcceptedContracts: 1 } },
] as const)('$changes gives $gives', ({ changes, gives }) => {
  expect(change(changes).updates).toMatchObject(gives);
});

test.each<{ changes: Partial<EditPostValues>; saves: readonly string[]; genres?: readonly string[] }>([
  { changes: { description: 'Nights only.' }, saves: ['description'] },
  { changes: { genres: ['beauty'] }, saves: [], genres: ['beauty'] },
  // An amount in another currency would be another amount.
  {
    changes: { amount: '450' },
    saves: ['isPaid', 'rateType', 'currencyCode', 'currencyMajorPart', 'currencyMinorPart'],
  },
  {
    changes: { radiusMiles: 20 },
    saves: ['targetLocation', 'targetLocationRadiusMiles', 'requiredCountryCode'],
  },
])('$changes saves $saves, and leaves the rest to colleagues', ({ changes, saves, genres }) => {
  const { post, updates } = change(changes);
  const saved = getEditPostChanges(post, updates, { genres: post.contentCategorySlugs, ...changes });
  expect(Object.keys(saved.updates).toSorted()).toEqual(saves.toSorted());
  expect(saved.genres).toEqual(genres);
});

test.each([
  { changes: { city: null }, missing: 'location' },
  { changes: { description: ' ' }, missing: 'description' },
  { changes: { amount: '-5' }, missing: 'amount' },
  { changes: { amount: null, isPaid: false }, missing: null },
  { changes: { amount: null, rateType: 'negotiable' }, missing: null },
  { changes: { amount: null }, stored: { jobType: 'scouting' }, missing: null },
] as const)('$changes of $stored lacks its $missing', ({ changes, missing, ...options }) => {
  const { updates } = change(changes, 'stored' in options ? options.stored : {});
  expect(findMissingValue(updates)).toBe(missing);
});
