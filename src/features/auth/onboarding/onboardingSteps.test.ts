import { getOnboardingStepNumber, parseOnboardingParams } from './onboardingSteps';

test('who came by an invite shows photos after following people', () => {
  const isPhotosFirst = (inviteClaimed: unknown) =>
    getOnboardingStepNumber('addWork', { inviteClaimed }) <
    getOnboardingStepNumber('followLove', { inviteClaimed });
  expect(isPhotosFirst(false)).toBe(true);
  expect(isPhotosFirst('token')).toBe(false);
  expect(getOnboardingStepNumber('elsewhere', { inviteClaimed: null })).toBe(-1);
});

test.each([
  { inviteClaimed: true, reads: true },
  { inviteClaimed: 'true', reads: true },
  { inviteClaimed: 'token', reads: 'token' },
  { inviteClaimed: false, reads: false },
  { inviteClaimed: undefined, reads: false },
  { inviteClaimed: '', reads: false },
  { inviteClaimed: 'false', reads: false }, // after a reload
])('the invite $inviteClaimed reads $reads', ({ inviteClaimed, reads }) => {
  expect(parseOnboardingParams({ inviteClaimed }).inviteClaimed).toBe(reads);
});

test('a step takes what it knows, and nothing else', () => {
  const params = { source: 'feed', target: '/vela', method: '', signupTrack: 'Submitter', orgSlug: '' };
  expect(parseOnboardingParams(params)).toEqual({
    source: 'feed',
    target: '/vela',
    method: '',
    inviteClaimed: false,
    signupTrack: null,
    orgSlug: null,
  });
  expect(parseOnboardingParams({ signupTrack: 'submitter' }).signupTrack).toBe('submitter');
});
