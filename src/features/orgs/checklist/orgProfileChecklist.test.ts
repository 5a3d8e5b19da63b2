import type { Profile } from '@/domain/profile/profile';

import { getOrgProfileChecklist } from './orgProfileChecklist';

const org = {
  slug: 'vela',
  profileType: 'organization',
  fullName: 'Vela',
  defaultSpecialtyName: 'Publication',
  cityName: 'Porto',
} as Profile;
const instagram = { contact: { instagram: '@vela' }, publicWorkCount: 3 };

test.each([
  { type: 'brand', detail: instagram, open: [], progress: 100 },
  { type: 'agency', detail: instagram, open: ['businessLinks'], progress: 67 },
  { type: 'agency', detail: null, open: ['businessLinks', 'orgPhotos'], progress: 33 },
  { type: 'publisher', detail: instagram, open: ['orgLogo'], progress: 80 },
] as const)('of the $type, $open are left to do', ({ type, detail, open, progress }) => {
  const { tasks, progressPercent } = getOrgProfileChecklist({
    orgProfile: { ...org, organizationAccountType: type },
    orgDetail: detail,
    orgInfoSubmitted: true,
  });
  expect(tasks.filter(({ completed }) => !completed).map(({ name }) => name)).toEqual(open);
  expect(progressPercent).toBe(progress);
});
