import {
  changeImageSizeType,
  getChosenImageSizes,
  getImageRequirements,
  getImageSizePresets,
  IMAGE_SIZE_PRESETS,
} from './imageSizePresets';

const sizesOf = (...ids: string[]) =>
  ids.flatMap((id) => IMAGE_SIZE_PRESETS.find((preset) => preset.id === id)?.sizes ?? []);
const stored = (...ids: string[]) => sizesOf(...ids).map((size, index) => ({ ...size, id: 70 + index }));

test.each([
  { required: [], sizeType: 'Web', ids: ['any'] },
  { required: stored('1500px'), sizeType: 'Web', ids: ['1500px'] },
  { required: stored('1500px').slice(1), sizeType: 'Web', ids: ['own'] }, // half of one is another one
  { required: stored('1500px', 'portrait'), sizeType: 'Web', ids: ['1500px', 'portrait'] },
  { required: stored('landscape', 'portrait'), sizeType: 'Print', ids: ['portrait', 'landscape'] },
])('a call opens on $ids', ({ required, sizeType, ids }) => {
  const chosen = getChosenImageSizes(required);
  expect(chosen.sizeType).toBe(sizeType);
  expect(chosen.presets.map(({ id }) => id)).toEqual(ids);
});

test('sizes that the form does not know stay, and can be chosen again', () => {
  const required = stored('1500px').map((size) => ({
    ...size,
    minWidthPixels: size.minWidthPixels && 1600,
    minHeightPixels: size.minHeightPixels && 1600,
  }));
  const chosen = getChosenImageSizes(required);
  expect(chosen.presets).toMatchObject([{ label: 'At least 1600 pixels on the longer side' }]);
  expect(getImageRequirements(chosen)).toEqual(required);
  expect(getImageSizePresets('Web', required)).toContainEqual(chosen.presets[0]);
  expect(getImageSizePresets('Web', stored('1500px'))).toEqual(getImageSizePresets('Web'));
});

test('another kind of medium brings its own sizes', () => {
  const printed = changeImageSizeType(getChosenImageSizes(stored('2000px')), 'Print');
  expect(getImageRequirements(printed)).toEqual(sizesOf('portrait', 'landscape'));
  expect(changeImageSizeType({ sizeType: 'Print', presets: [] }, 'Print').presets).toEqual([]);
  expect(getImageRequirements(changeImageSizeType(printed, 'Web'))).toEqual([]);
  const chosen = getChosenImageSizes(stored('1500px'));
  expect(changeImageSizeType(chosen, 'Web')).toBe(chosen); // it was that kind already
});
