import type { ManagedRep } from '@/domain/profile/profile';

import { createSession } from '../../../test/members';
import { moss, vela } from '../../../test/orgs';
import { addAccountToStoreState } from './accountStore';
import { getEmptyStoreState } from './storeState';

test('who speaks for an organisation knows its new name at once', () => {
  const managedReps = [moss, vela].map((managedProfile) => ({ managedProfile }) as ManagedRep);
  const member = { ...createSession(), detail: { managedReps } };
  const before = { ...getEmptyStoreState(), accountsById: { [member.profile.id]: member } };
  const getMember = (organisation: typeof vela) =>
    addAccountToStoreState(before, createSession(organisation)).accountsById![member.profile.id]!;

  const [other, renamed] = getMember({ ...vela, slug: 'vela-press' }).detail.managedReps!;
  expect(renamed!.managedProfile).toMatchObject({ id: vela.id, slug: 'vela-press', fullName: 'Vela' });
  expect(other).toBe(managedReps[0]);
  expect(getMember(vela)).toBe(member);
});
