import {
  areDigitalsImagesComplete,
  areDigitalsVideosComplete,
  getProfileModelDigitalVideoUrl,
  sortProfileModelDigitals,
} from './modelDigitals';

test('films come first, and every kind of photo is needed', () => {
  const shotTypes = ['three_quarter_turn', 'headshot', 'intro_video', 'half_turn', 'full_body'];
  const digitals = shotTypes.map((shotType) => ({ shotType }));
  expect(sortProfileModelDigitals(digitals).map(({ shotType }) => shotType)).toEqual([
    'intro_video',
    'headshot',
    'full_body',
    'half_turn',
    'three_quarter_turn',
  ]);
  expect(areDigitalsImagesComplete(digitals)).toBe(true);
  expect(areDigitalsImagesComplete(digitals.slice(1))).toBe(false);
  expect(areDigitalsVideosComplete(digitals)).toBe(false);
});

test('a slug from a link stays within its place in the address', () => {
  expect(getProfileModelDigitalVideoUrl('a/../b', 'walk_video')).toMatch(
    /\/api\/v2\/profiles\/a%2F\.\.%2Fb\/model-digital-video\?shotType=walk_video$/,
  );
});
