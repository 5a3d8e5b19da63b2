import type { Profile } from '@/domain/profile/profile';
import type { InviteRecipient } from '@/features/network/invite';

import { ana } from '../../../../test/members';
import { getPublicationPrompt, getStartPrompt } from './startPrompts';

const nobody = { intent: null, source: '', target: '', invite: null, profile: null };
const magazine: Profile = {
  ...ana,
  profileType: 'organization',
  organizationAccountType: 'publisher',
  logoUuid: 'logo',
};

function createInvite(...levels: number[]) {
  const recipients = levels.map((securityLevel, id): InviteRecipient => {
    return { profile: { ...ana, id, securityLevel }, dateClaimed: null, managedReps: [] };
  });
  return { recipients } as unknown as typeof nobody.invite;
}

test.each([
  { info: { source: 'loveWork' }, text: 'Sign up to love a photo' },
  { info: { source: 'loveWork', intent: 'login' }, text: 'Log in to Pelgra', isLarge: true },
  { info: { source: 'constructor', target: '/' }, text: 'Sign up for Pelgra', isLarge: true },
  { info: { target: '/jobs' }, text: 'Sign up to continue' },
  { info: { target: '/ana', profile: ana }, text: 'Sign up for Pelgra', isLarge: true },
  { info: { invite: createInvite(0, 0) }, text: 'Create a Pelgra account to complete your verification' },
  { info: { invite: createInvite(0, 30) }, text: 'Create a Pelgra account to complete your claim' },
  { info: { invite: createInvite(), source: 'loveWork' }, text: 'Sign up to continue' },
])('$info asks: $text', ({ info, text, isLarge = false }) => {
  expect(getStartPrompt({ ...nobody, ...info })).toEqual({ text, isLarge });
});

test.each([
  { source: 'orgFollow', text: 'Sign up to follow' },
  { source: 'orgMessage', text: 'Sign up to message' },
  { source: '', text: 'Sign up to submit to' },
  { source: 'orgProfileHeader', text: null },
  { source: 'orgFollow', intent: 'login', text: null },
])('from a magazine, $source $intent asks: $text', ({ text, ...info }) => {
  expect(getPublicationPrompt({ ...nobody, ...info, profile: magazine })).toBe(text);
  expect(getPublicationPrompt({ ...nobody, ...info, profile: ana })).toBe(null);
});
