import {
  describeImageRequirement,
  formatAllowedPixelDimensions,
  getImageMinMaxText,
  getLongestSidePixels,
} from './imageRequirementRules';
import type { CallImageRequirement } from './submissionCategory';

function createRequirement(sizes: Partial<CallImageRequirement>): CallImageRequirement {
  return {
    id: 1,
    displayUnits: 'px',
    pixelsPerInch: null,
    minWidthPixels: null,
    maxWidthPixels: 0,
    minHeightPixels: null,
    maxHeightPixels: null,
    ...sizes,
  };
}

const print = { displayUnits: 'in', pixelsPerInch: 300, minHeightPixels: 3300 } as const;
const portrait = createRequirement({ ...print, minWidthPixels: 2550 });
const landscape = createRequirement({ ...print, minWidthPixels: 5100 });
const wide = createRequirement({ minWidthPixels: 1500 });
const high = createRequirement({ minHeightPixels: 1500 });
const inches = { displayUnits: 'in', pixelsPerInch: 300 } as const;

test.each([
  { minImages: 1, maxImages: 1, gives: '1 image' },
  { minImages: 5, maxImages: 5, gives: '5 images' },
  { minImages: 3, maxImages: 10, gives: '3–10 images' },
  { minImages: 1, maxImages: 0, gives: 'At least 1 image' },
  { minImages: 0, maxImages: 5, gives: 'Up to 5 images' },
  { minImages: 0, maxImages: 0, gives: null },
])('from $minImages to $maxImages images read "$gives"', ({ gives, ...call }) => {
  expect(getImageMinMaxText(call)).toBe(gives);
  expect(getImageMinMaxText({ minImages: 7 }, call)).toBe(gives);
});

test.each([
  { requirements: [wide, high], gives: 1500 },
  { requirements: [high, wide], gives: 1500 },
  { requirements: [wide, createRequirement({ minHeightPixels: 1200 })], gives: null },
  { requirements: [wide, high, wide], gives: null },
  {
    requirements: [
      { ...wide, ...inches },
      { ...high, ...inches },
    ],
    gives: null,
  },
])('the longest side of $requirements.length sizes is $gives', ({ requirements, gives }) => {
  expect(getLongestSidePixels(requirements)).toBe(gives);
});

test.each([
  { requirements: [wide, high], gives: '1500 on the longest side' },
  { requirements: [portrait, landscape], gives: '2550×3300 (portrait) or 5100×3300 (landscape)' },
  { requirements: [wide], gives: null },
])('allowed sizes read "$gives"', ({ requirements, gives }) => {
  expect(formatAllowedPixelDimensions(requirements)).toBe(gives);
});

test.each([
  { requirement: portrait, gives: 'Portrait: 8.5 × 11 in, 300 dpi (2550 × 3300 px)' },
  { requirement: landscape, gives: 'Landscape: 17 × 11 in, 300 dpi (5100 × 3300 px)' },
  {
    requirement: createRequirement({
      minWidthPixels: 2000,
      maxWidthPixels: 2000,
      minHeightPixels: 2000,
      maxHeightPixels: 2000,
    }),
    gives: '2000 × 2000 px',
  },
  { requirement: wide, gives: 'Minimum width 1500 px' },
  { requirement: { ...high, ...inches }, gives: 'Minimum height 5 in' },
])('a size reads "$gives"', ({ requirement, gives }) => {
  expect(describeImageRequirement(requirement).text).toBe(gives);
});

test('a range is refused', () => {
  const range = createRequirement({ minWidthPixels: 1000, maxWidthPixels: 2000 });
  expect(() => describeImageRequirement(range)).toThrow('Unknown image size');
});
