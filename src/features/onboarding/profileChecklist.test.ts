import { ana, createSession } from '../../../test/members';
import { getProfileChecklist, shouldShowCompleteProfileChecklist } from './profileChecklist';

const complete = { publicWorkCount: 1, contact: { website: 'ana.com' } };
const withFace = createSession({ headshotUuid: 'x' });

test('a model has one more thing to do than others', () => {
  const { progressPercent, checklist } = getProfileChecklist({ profile: ana, detail: complete });
  expect(progressPercent).toBe(75);
  expect(checklist.headshot?.completed).toBe(false);

  const model = { ...withFace.profile, defaultSpecialtyName: 'Model' };
  expect(getProfileChecklist({ profile: model, detail: complete }).progressPercent).toBe(80);
});

test.each([
  { name: 'who is done', profile: {}, shows: false },
  { name: 'who has no picture', profile: { headshotUuid: null }, shows: true },
  { name: 'who waits for a review', profile: { securityLevel: 20 }, shows: true },
  {
    name: 'an organisation',
    profile: { profileType: 'organization' as const, securityLevel: 20 },
    shows: false,
  },
])('$name sees the list: $shows', ({ profile, shows }) => {
  const subject = { profile: { ...withFace.profile, ...profile }, detail: complete };
  expect(shouldShowCompleteProfileChecklist(subject)).toBe(shows);
});
