import { getTimelineTitle } from './getTimelineTitle';

test.each([
  { specialtyName: 'Photographer', maxAcceptedContracts: 1, asksFor: 'this photographer' },
  { specialtyName: 'Model', maxAcceptedContracts: null, asksFor: 'these models' },
  { specialtyName: 'Horse Whisperer', maxAcceptedContracts: null, asksFor: 'these people' },
  { specialtyName: 'Horse Whisperer', maxAcceptedContracts: 1, asksFor: 'this horse whisperer' },
])('$maxAcceptedContracts $specialtyName: $asksFor', ({ asksFor, ...post }) => {
  expect(getTimelineTitle(post)).toBe(`When do you need ${asksFor} by?`);
});
