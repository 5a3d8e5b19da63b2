import {
  changeImageSizeType,
  getChosenImageSizes,
  getImageRequirements,
  IMAGE_SIZE_PRESETS,
} from './imageSizePresets';

const sizesOf = (...ids: string[]) =>
  ids.flatMap((id) => IMAGE_SIZE_PRESETS.find((preset) => preset.id === id)?.sizes ?? []);
const stored = (...ids: string[]) => sizesOf(...ids).map((size, index) => ({ ...size, id: 70 + index }));

test.each([
  { required: [], sizeType: 'Web', ids: ['any'] },
  { required: stored('1500px'), sizeType: 'Web', ids: ['1500px'] },
  { required: stored('1500px').slice(1), sizeType: 'Web', ids: ['any'] }, // half of one is none
  { required: stored('landscape', 'portrait'), sizeType: 'Print', ids: ['portrait', 'landscape'] },
])('a call opens on $ids', ({ required, sizeType, ids }) => {
  const chosen = getChosenImageSizes(required);
  expect(chosen.sizeType).toBe(sizeType);
  expect(chosen.presets.map(({ id }) => id)).toEqual(ids);
});

test('another kind of medium brings its own sizes', () => {
  const printed = changeImageSizeType(getChosenImageSizes(stored('2000px')), 'Print');
  expect(getImageRequirements(printed)).toEqual(sizesOf('portrait', 'landscape'));
  expect(changeImageSizeType({ sizeType: 'Print', presets: [] }, 'Print').presets).toEqual([]);
  expect(getImageRequirements(changeImageSizeType(printed, 'Web'))).toEqual([]);
  const chosen = getChosenImageSizes(stored('1500px'));
  expect(changeImageSizeType(chosen, 'Web')).toBe(chosen); // it was that kind already
});
