import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { createCredit } from '../../../../test/works';
import { getCreditRows, getCreditSuggestions } from './creditRows';

const person = (id: number): Profile => ({ ...ana, id, slug: `p${id}`, fullName: `Person ${id}` });
const credit = (id: number, profileId: number, status: 'approved' | 'suggested' = 'approved') =>
  createCredit({ id, status, creditedProfile: person(profileId) });
const agg = (...ids: number[]) =>
  ids.map((id) => ({ creditedProfile: person(id), specialtyNames: ['Model'], copyrightHolder: true }));
const collabs = (...ids: number[]) => ids.map((id) => ({ profile: person(id), count: 1 }));

test('the credit of whoever the work is for stands first, and once', () => {
  const credits = [credit(1, 2), credit(2, 7), credit(3, 3), credit(4, 7, 'suggested')];
  expect(getCreditRows(credits, 7).map(({ id }) => id)).toEqual([2, 1, 3]);
  expect(getCreditRows(credits, 9)).toBe(credits);
});

const own = credit(1, 7);

test.each([
  { title: 'eight of other works, then two collaborators', gives: [20, 21, 22, 23, 24, 25, 26, 27, 40, 41] },
  {
    title: 'nobody who is credited or on the way',
    credits: [own, credit(2, 20)],
    adding: [21, 40],
    gives: [22, 23, 24, 25, 26, 27, 28, 29, 41, 42],
  },
  {
    title: 'whoever is only suggested',
    credits: [own, credit(2, 20, 'suggested')],
    aggCredits: agg(20),
    collabs: [],
    gives: [20],
  },
  {
    title: 'nobody twice, and not the member',
    aggCredits: agg(7, 40),
    collabs: collabs(40, 7, 41),
    gives: [40, 41],
  },
  { title: 'four collaborators at most', aggCredits: null, gives: [40, 41, 42, 43] },
  { title: 'nobody on a work of others', credits: [credit(2, 3)], gives: [] },
])('suggests $title', ({ gives, adding = [], ...given }) => {
  const suggestions = getCreditSuggestions({
    forProfileId: 7,
    credits: [own],
    aggCredits: agg(7, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29),
    collabs: collabs(40, 41, 42, 43, 44),
    ...given,
    adding: adding.map(person),
  });
  expect(suggestions.map(({ creditedProfile }) => creditedProfile.id)).toEqual(gives);
});
