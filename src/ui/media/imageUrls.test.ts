import {
  getHeroImageInfo,
  getLogoUrl,
  getScaledImageWidthHeight,
  getWorkImageInfo,
  getWorkImageUrl,
  replaceWebpExtension,
  WORK_IMAGE_SIZES,
  type WorkImageSize,
} from './imageUrls';

const fileName = (url: string) => url.slice(url.lastIndexOf('/') + 1);
const work = (width: number, height: number, extension = 'jpg') => ({ uuid: 'w', extension, width, height });

test.each<[number, number, WorkImageSize, string, number, number]>([
  [1000, 1400, 'large', 'w_1500x3000q75_jpg.webp', 1000, 1400],
  [600, 900, 'large', 'w_800x1200q75_jpg.webp', 600, 900],
  [800, 1000, 'medium', 'w_800x1200q75_jpg.webp', 800, 1000],
  [1500, 3000, 'large', 'w_1500x3000q75_jpg.webp', 1500, 3000],
  [801, 500, 'medium', 'w_1500x3000q75_jpg.webp', 801, 500],
  [4000, 3000, 'small', 'w_800x1200q75_jpg.webp', 800, 600],
  [2000, 6000, 'small', 'w_800x1200q75_jpg.webp', 400, 1200],
  [300, 400, 'verySmall', 'w_500x700q75_jpg.webp', 300, 400],
])('a %i x %i work at %s is served as %s, %i x %i', (width, height, size, name, drawnWidth, drawnHeight) => {
  const info = getWorkImageInfo(work(width, height), { size });
  expect([fileName(info.url), info.width, info.height]).toEqual([name, drawnWidth, drawnHeight]);
});

test.each([
  ['png', 'small', 'w_800x1200q75_png.webp'],
  ['webp', 'small', 'w_800x1200q75.webp'],
  ['jpg', 'share', 'w_1200x1200.jpg'],
  ['jpeg', 'share', 'w_1200x1200_jpeg.jpg'],
] as const)('a %s work at %s is the file %s', (extension, size, name) => {
  expect(fileName(getWorkImageUrl(work(9, 9, extension), WORK_IMAGE_SIZES[size]))).toBe(name);
});

test('a shared picture leaves the media host unless told otherwise', () => {
  const host = (fixUploadUrl?: boolean) =>
    new URL(getWorkImageInfo(work(900, 900), { size: 'share', fixUploadUrl }).url).host;
  expect(host(false)).toBe(new URL(getWorkImageInfo(work(900, 900), { size: 'small' }).url).host);
  expect(host()).not.toBe(host(false));
});

test('heroes, logos and the twins of WebP files', () => {
  expect(getHeroImageInfo('h', { size: 'large' })).toMatchObject({ width: 3000, height: 1286 });
  expect(fileName(getLogoUrl('l', undefined, true))).toBe('l_logo_500x200_trim.png');
  expect(replaceWebpExtension('a/h_700x300_jpg.webp')).toBe('a/h_700x300.jpg');
  expect(replaceWebpExtension('a/w_800x1200q75_png.webp')).toBe('a/w_800x1200q75_png.jpg');
});

test.each([
  [1000, 500, 2000, null, [1000, 500]],
  [1000, 500, null, 100, [200, 100]],
  [1000, 2000, 500, 600, [300, 600]],
])('%i x %i fits into %s x %s as %j', (width, height, targetWidth, targetHeight, fitted) => {
  expect(getScaledImageWidthHeight(width, height, targetWidth, targetHeight)).toEqual(fitted);
});
