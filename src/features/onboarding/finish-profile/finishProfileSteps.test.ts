import { type FinishProfileStep, getFirstStep, getNextStep, type NewMember } from './finishProfileSteps';

const unknown: NewMember = {
  isIncomplete: true,
  isProfileInvite: false,
  isModel: false,
  isInvitedRep: false,
  hasIncompleteBusiness: false,
  comesToSubmit: false,
};
const known = { ...unknown, isIncomplete: false };
const modelSteps = ['ageCheck', 'gender', 'height', 'measurements', 'digitals', 'introVideo', 'walkVideo'];
const firstSteps = ['accountType', 'specialty', 'experience', 'goals', 'profileTitle', 'name', 'city'];

test.each([
  {
    who: 'a photographer',
    member: unknown,
    way: [...firstSteps, 'workPreferences', 'hiringPreferences', 'links', 'agency', 'headshot'],
  },
  {
    who: 'a model',
    member: { ...unknown, isModel: true },
    way: [...firstSteps, 'workPreferences', 'links', ...modelSteps, 'agency', 'headshot'],
  },
  {
    who: 'an invited photographer whose profile was there',
    member: { ...known, isProfileInvite: true },
    way: [
      'profileTitle',
      'confirmInfo',
      'experience',
      'goals',
      'workPreferences',
      'hiringPreferences',
      'agency',
      'headshot',
    ],
  },
  {
    who: 'an invited rep',
    member: { ...known, isInvitedRep: true },
    way: ['confirmInfo', 'headshot'],
  },
  {
    who: 'a known rep who has begun to add a business, and came to submit',
    member: { ...known, isInvitedRep: true, hasIncompleteBusiness: true, comesToSubmit: true },
    way: [
      ...firstSteps,
      'workPreferences',
      'hiringPreferences',
      'links',
      'agency',
      'headshot',
      'readyToSubmit',
    ],
  },
])('the questions to $who', ({ member, way }) => {
  const asked: string[] = [];
  let step: FinishProfileStep | null = getFirstStep(member);
  while (step) {
    asked.push(step);
    step = getNextStep(step, member);
  }
  expect(asked).toEqual(way);
});
