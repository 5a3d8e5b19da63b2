import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { getRecipientRule } from './getRecipientRule';

const manage = (...profiles: readonly Profile[]) =>
  profiles.map((managedProfile, index) => ({ id: index + 1, managedProfile, title: 'Editor' }));
const editor = createSession({ slug: 'eva', defaultSpecialtyName: 'Publication Editor' }).profile;
const magazine: Profile = { ...vela, organizationAccountType: 'publisher', securityLevel: 30 };
const brand: Profile = { ...moss, organizationAccountType: 'brand', securityLevel: 30 };

test.each<{ name: string; sender?: Profile; recipient: Profile; instead: Profile[] | null }>([
  {
    name: 'an editor is reached through the magazine',
    recipient: { ...editor, detail: { managedReps: manage(magazine) } },
    instead: [magazine],
  },
  {
    name: 'a photographer who also edits one is not',
    recipient: { ...ana, detail: { managedReps: manage(magazine) } },
    instead: null,
  },
  {
    name: 'nor who has a brand besides',
    recipient: { ...editor, detail: { managedReps: manage(magazine, brand) } },
    instead: null,
  },
  {
    name: 'an organisation writes to anybody',
    sender: brand,
    recipient: { ...editor, detail: { managedReps: manage(magazine) } },
    instead: null,
  },
])('$name', ({ sender = ana, recipient, instead }) => {
  expect(getRecipientRule(sender, recipient)).toEqual({
    canSendMessage: instead === null,
    fallbackProfiles: instead ?? [],
  });
});
