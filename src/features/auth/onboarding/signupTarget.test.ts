import { getSignupCompleteTargetPath } from './signupTarget';

test.each([
  { source: 'startSubmission', target: '/vela/spring', leadsTo: '/vela/spring', level: 'high' },
  { source: 'postJobPage', target: '', leadsTo: '/jobs', level: 'high' },
  { source: 'jobPostPage', target: '/post-job/edit', leadsTo: '/jobs', level: 'high' },
  { source: 'loveWork', target: '/feed?q=jobs', leadsTo: '/feed?q=jobs', level: 'high' },
  { source: 'loveWork', target: '/post-job', leadsTo: null, level: 'low' },
  { source: 'orgFollow', target: '', leadsTo: '/', level: 'medium' },
  { source: 'loveWork', target: '/website/start', leadsTo: '/website/start', level: 'medium' },
  { source: 'loveWork', target: '/vela', leadsTo: null, level: 'low' },
])('a signup from $source that wanted "$target" leads to $leadsTo', ({ source, target, leadsTo, level }) => {
  expect(getSignupCompleteTargetPath({ source, target })).toEqual({
    target: leadsTo,
    targetIntentionLevel: level,
  });
});
