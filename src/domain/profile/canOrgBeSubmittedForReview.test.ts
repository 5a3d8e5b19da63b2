import { ana } from '../../../test/members';
import { canOrgBeSubmittedForReview } from './canOrgBeSubmittedForReview';
import type { Profile, ProfileDetail } from './profile';

const detail: ProfileDetail = {
  city: { displayName: 'Lisbon', country: 'Portugal' },
  contact: { instagram: 'vela' },
  publicWorkCount: 1,
};
const vela: Profile = { ...ana, profileType: 'organization', organizationAccountType: 'brand' };
const publisher: Profile = { ...vela, organizationAccountType: 'publisher', logoUuid: 'logo' };
const agency: Profile = { ...vela, organizationAccountType: 'agency' };

test.each([
  { name: 'a brand with all it takes', profile: vela, detail, expected: true },
  { name: 'a profile without its detail', profile: vela, detail: null, expected: false },
  { name: 'a brand without a city', profile: vela, detail: { ...detail, city: null }, expected: false },
  {
    name: 'a brand without a work',
    profile: vela,
    detail: { ...detail, publicWorkCount: 0 },
    expected: false,
  },
  { name: 'a brand without links', profile: vela, detail: { ...detail, contact: {} }, expected: false },
  { name: 'an agency without a website', profile: agency, detail, expected: false },
  {
    name: 'an agency with one',
    profile: agency,
    detail: { ...detail, contact: { website: 'vela.example' } },
    expected: true,
  },
  { name: 'a publisher', profile: publisher, detail, expected: true },
  { name: 'a publisher without a logo', profile: { ...publisher, logoUuid: null }, detail, expected: false },
])('$name can be sent for review: $expected', ({ expected, ...account }) => {
  expect(canOrgBeSubmittedForReview(account, true)).toBe(expected);
});

test('only publishers send information on their business', () => {
  expect(canOrgBeSubmittedForReview({ profile: publisher, detail }, false)).toBe(false);
  expect(canOrgBeSubmittedForReview({ profile: vela, detail }, false)).toBe(true);
});
