import { type FollowLoveStep, getNextFollowLoveStep, parseFollowLoveStep } from './followLoveSteps';

test.each([
  { from: undefined, canFollow: true, way: ['titleCard', 'followGenres', 'loveWorks', 'followPeople'] },
  { from: 'nonsense', canFollow: false, way: ['titleCard', 'followGenres', 'loveWorks'] },
  { from: 'connectionFinder', canFollow: true, way: ['connectionFinder', 'loveWorks', 'followPeople'] },
])('from $from, who may follow ($canFollow) goes $way', ({ from, canFollow, way }) => {
  const steps: FollowLoveStep[] = [];
  let step: FollowLoveStep | null = parseFollowLoveStep(from);
  while (step) {
    steps.push(step);
    step = getNextFollowLoveStep(step, { canFollow });
  }
  expect(steps).toEqual(way);
});
