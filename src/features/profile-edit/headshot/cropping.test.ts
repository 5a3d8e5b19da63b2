import { computeCropArea, computeScale, computeTranslation, cropImage, getCropSetting } from './cropping';

const size = (width: number, height: number) => ({ width, height });
const SQUARE = size(160, 160);
const HERO = size(700, 300);

test.each([
  { view: size(390, 800), wanted: SQUARE, frame: SQUARE },
  { view: size(390, 800), wanted: HERO, frame: size(351, 150) },
  { view: size(800, 200), wanted: HERO, frame: size(420, 180) },
  { view: size(300, 100), wanted: HERO, frame: size(210, 90) }, // too wide, and then still too high
])('a view of $view.width by $view.height has a frame of $frame', ({ view, wanted, frame }) => {
  expect(computeCropArea(view, wanted)).toEqual(frame);
});

test.each([
  { image: size(1000, 500), at: 'min', box: [0, 250, 500, 500] },
  { image: size(1000, 500), at: 'min', x: 500, y: 9, box: [0, 0, 500, 500] },
  { image: size(1000, 500), at: 'min', x: -500, box: [0, 500, 500, 500] },
  { image: size(1000, 500), at: 'max', box: [210, 460, 80, 80] },
  { image: size(500, 1000), at: 'max', box: [420, 170, 160, 160] },
  { image: size(2000, 1500), frame: size(351, 150), wanted: HERO, at: 'max', box: [600, 650, 700, 299] },
  { image: size(100, 120), at: 'max', box: [10, 0, 100, 100] }, // too small to be enlarged
] as const)('cuts $box out of $image at its $at scale', ({ image, at, box, ...given }) => {
  const {
    frame = SQUARE,
    wanted = SQUARE,
    x = 0,
    y = 0,
  } = { x: 0, y: 0, ...given } as Partial<{
    frame: typeof SQUARE;
    wanted: typeof SQUARE;
    x: number;
    y: number;
  }>;
  const setting = getCropSetting(frame, image, wanted);
  const scale = at === 'min' ? setting.minScale : setting.maxScale;
  const cut = cropImage(setting, { scale, x, y });
  expect([cut.top, cut.left, cut.width, cut.height]).toEqual(box);
});

test('a picture never leaves a gap in the frame, however it is pinched and moved', () => {
  const setting = getCropSetting(SQUARE, size(1000, 500), SQUARE);
  expect([1, 1.5, 3, 90].map((factor) => computeScale(setting, 1, factor))).toEqual([2, 2, 3, 12.5]);
  expect(computeTranslation(setting, { scale: 3, x: -999, y: 999 })).toEqual({ scale: 3, x: -160, y: 40 });
});
