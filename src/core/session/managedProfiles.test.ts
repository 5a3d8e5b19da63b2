import type { ManagedRep, Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { getManagedOrgBySlug, getPrimarySubmissionOrg } from './managedProfiles';

const org: Profile = { ...ana, id: 20, slug: 'vela', profileType: 'organization', acceptsSubmissions: true };
const represent = (...profiles: Profile[]): ManagedRep[] =>
  profiles.map((managedProfile) => ({ id: managedProfile.id, managedProfile, title: 'Editor' }));

test('a managed person with the same slug is no organisation', () => {
  const session = { ...createSession(), detail: { managedReps: represent({ ...ana, slug: 'vela' }, org) } };
  expect(getManagedOrgBySlug(session, 'vela')).toBe(org);
  expect(getManagedOrgBySlug(session, 'other')).toBeNull();
});

test('the organisation for submissions is claimed and accepts them', () => {
  const unclaimed = { ...org, securityLevel: 0 };
  const closed = { ...org, acceptsSubmissions: false };
  expect(getPrimarySubmissionOrg(represent(unclaimed, closed, org))).toBe(org);
  expect(getPrimarySubmissionOrg(represent(unclaimed, closed))).toBeNull();
});
