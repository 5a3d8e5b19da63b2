import { type AddBusinessStep, getNextAddBusinessStep } from './addBusinessSteps';

function getWay(facts: Parameters<typeof getNextAddBusinessStep>[1]) {
  const way: AddBusinessStep[] = [];
  for (let step: AddBusinessStep | null = 'accountType'; step; step = getNextAddBusinessStep(step, facts)) {
    way.push(step);
  }
  return way.join(' ');
}

test.each([
  {
    facts: { isPublisher: false, isOwnerNew: false },
    way: 'accountType businessSpecialty goals businessName repTitle headquarterLocation links hiringPrefs',
  },
  {
    facts: { isPublisher: true, isOwnerNew: true },
    way: 'accountType goals businessName personalName repTitle headquarterLocation links hiringPrefs logo about',
  },
])('the way of $facts', ({ facts, way }) => {
  expect(getWay(facts)).toBe(way);
  expect(getNextAddBusinessStep('titleCard', facts)).toBe('businessName');
});
