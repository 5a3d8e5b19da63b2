import { getProfileApprovedGraphicDimensions } from './profileStory';

test.each([
  { maxHeight: 620, width: 354.04, height: 620 },
  { maxHeight: 720, width: 375, height: 656.71 },
  { maxHeight: -30, width: 0.57, height: 1 },
])('with room for $maxHeight the story is $width by $height', ({ maxHeight, width, height }) => {
  const size = getProfileApprovedGraphicDimensions({ maxHeight });
  expect(size.width).toBeCloseTo(width, 2);
  expect(size.height).toBeCloseTo(height, 2);
});
