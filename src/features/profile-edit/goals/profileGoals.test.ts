import {
  brandGoals,
  businessGoals,
  creativeGoals,
  getGoalsForProfile,
  prAgencyGoals,
  publisherGoals,
  talentAgencyGoals,
} from './profileGoals';

test.each([
  { type: null, specialty: 'Model', goals: creativeGoals },
  { type: 'agency', specialty: null, goals: prAgencyGoals },
  { type: 'agency', specialty: 'Model', goals: prAgencyGoals },
  { type: 'agency', specialty: 'PR Agency', goals: prAgencyGoals },
  { type: 'agency', specialty: 'Mother Agency', goals: talentAgencyGoals },
  { type: 'business', specialty: null, goals: businessGoals },
  { type: 'business', specialty: 'Fine photography prints', goals: creativeGoals },
  { type: 'brand', specialty: 'Photography Studio', goals: brandGoals },
  { type: 'publisher', specialty: 'Magazine', goals: publisherGoals },
] as const)('$type "$specialty" may choose among $goals', ({ type, specialty, goals }) => {
  expect(getGoalsForProfile(type, specialty)).toBe(goals);
});
