import { formatBytes, getFileExtension, isImageFile, isTempAttachment, isVideoFile } from './attachments';
import { getContainedImageSize } from './imageSizes';
import { getPreviewRestart } from './videoPreview';

test.each([
  { name: 'Photo.JPG', extension: 'jpg', image: true, video: false },
  { name: 'walk.final.MOV', extension: 'mov', image: false, video: true },
  { name: 'scan.tif', extension: 'tif', image: false, video: false },
  { name: 'film.m4v', extension: 'm4v', image: false, video: false },
  { name: 'README', extension: 'readme', image: false, video: false },
  { name: 'jpg.', extension: '', image: false, video: false },
])('$name', ({ name, extension, image, video }) => {
  expect([getFileExtension(name), isImageFile(name), isVideoFile(name)]).toEqual([extension, image, video]);
});

test.each([
  [[0], '0 bytes'],
  [[340_400], '340 KB'],
  [[999_999], '1 MB'],
  [[1_000_000_000], '1 GB'],
  [[2_449_000_000], '2.4 GB'],
  [[2_449_000, 2], '2.45 MB'],
] as const)('%j is %s', (input, text) => {
  const [bytes, decimals] = input as readonly [number, number?];
  expect(formatBytes(bytes, decimals)).toBe(text);
});

test('an attachment is temporary until the service has it', () => {
  expect([-1, 0, 1].map((id) => isTempAttachment({ id }))).toEqual([true, true, false]);
});

test.each([
  { maxWidth: 400, size: { width: 400, height: 200 } },
  { maxWidth: 1000, size: { width: 600, height: 300 } },
])('a wide picture within $maxWidth', ({ maxWidth, size }) => {
  expect(getContainedImageSize(1000, 500, maxWidth, 300)).toEqual(size);
});

test.each([
  { position: 10.01, duration: 60, restart: 0.01 },
  { position: 9, duration: 60, restart: null },
  { position: 4.2, duration: 5, restart: 0.01 }, // shorter than the preview
  { position: 4.2, duration: null, restart: null },
  { position: 50, duration: 60, previewDuration: undefined, restart: null },
])('a preview of 10 seconds at $position of $duration', ({ restart, ...preview }) => {
  const state = { timeSeconds: 0.01, previewDuration: 10, finished: false, ...preview };
  expect(getPreviewRestart(state)).toBe(restart);
});
