import { createSession } from '../../../../test/members';
import { shouldShowWorkPreferencesPrompt } from './workPreferencesPrompt';

const managedReps = [{ id: 1, managedProfile: createSession().profile, title: 'Booker' }];

test.each([
  { detail: { paidProjects: false, unpaidCollaborations: null }, isAsked: true },
  { detail: { paidProjects: null, unpaidCollaborations: true }, isAsked: true },
  { detail: { paidProjects: false, unpaidCollaborations: false }, isAsked: false },
  { detail: { paidProjects: null, unpaidCollaborations: null, managedReps }, isAsked: false },
])('with $detail the member is asked: $isAsked', ({ detail, isAsked }) => {
  expect(shouldShowWorkPreferencesPrompt({ ...createSession(), detail })).toBe(isAsked);
  expect(shouldShowWorkPreferencesPrompt({})).toBe(false);
});
