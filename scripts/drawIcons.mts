// Draws the app's icons, the splash picture and the hearts on photos: npx tsx scripts/drawIcons.mts
import { writeFile } from 'node:fs/promises';

import { type CanvasGradient, createCanvas, Path2D, type SKRSContext2D } from '@napi-rs/canvas';

import { HEART_PATH } from '../src/features/photos/heartPath';
import { BURST_GRADIENT, BURST_PATH } from '../src/ui/icons/burstPath';
import { darkColors } from '../src/ui/theme/palette';

interface Drawing {
  readonly file: string;
  readonly size: number;
  /** The mark's share of the picture. */
  readonly share: number;
  readonly background?: boolean;
  readonly color?: string;
}

const NIGHT = '#0d0d12';

const DRAWINGS: readonly Drawing[] = [
  { file: 'icon.png', size: 1024, share: 0.62, background: true },
  { file: 'adaptive-icon.png', size: 1024, share: 0.46 },
  { file: 'monochrome-icon.png', size: 1024, share: 0.46, color: '#ffffff' },
  { file: 'notification-icon.png', size: 96, share: 0.88, color: '#ffffff' },
  { file: 'splash.png', size: 512, share: 0.9 },
  { file: 'favicon.png', size: 64, share: 0.96 },
];

for (const { file, size, share, background, color } of DRAWINGS) {
  const canvas = createCanvas(size, size);
  const context = canvas.getContext('2d');
  if (background) {
    context.fillStyle = NIGHT;
    context.fillRect(0, 0, size, size);
  }
  const scale = (size * share) / 24;
  context.translate((size * (1 - share)) / 2, (size * (1 - share)) / 2);
  context.scale(scale, scale);
  const accent = context.createLinearGradient(0, 0, 24, 24);
  BURST_GRADIENT.forEach((stop, index) => accent.addColorStop(index, stop));
  context.fillStyle = color ?? accent;
  context.fill(new Path2D(BURST_PATH), 'evenodd');
  // A handful of small files, one after the other. oxlint-disable-next-line no-await-in-loop
  await writeFile(`assets/icons/${file}`, await canvas.encode('png'));
}

/** The outline that the app's icons have, on a canvas of 256 x 256. */
const HEART_OUTLINE_PATH =
  'M178 40c-20.65 0-38.73 8.88-50 23.89C116.73 48.88 98.65 40 78 40a62.07 62.07 0 0 0-62 62c0 70 103.79 126.66 108.21 129a8 8 0 0 0 7.58 0C136.21 228.66 240 172 240 102a62.07 62.07 0 0 0-62-62m-50 174.8c-18.26-10.64-96-59.11-96-112.8a46.06 46.06 0 0 1 46-46c19.45 0 35.78 10.36 42.6 27a8 8 0 0 0 14.8 0c6.82-16.67 23.15-27 42.6-27a46.06 46.06 0 0 1 46 46c0 53.61-77.76 102.15-96 112.8';
/** Sharp on the densest phones, where a tile's heart is 20 wide. */
const HEART_SIZE = 80;

async function drawHeart(
  file: string,
  path: string,
  field: number,
  getFill: (context: SKRSContext2D) => string | CanvasGradient,
) {
  const canvas = createCanvas(HEART_SIZE, HEART_SIZE);
  const context = canvas.getContext('2d');
  context.scale(HEART_SIZE / field, HEART_SIZE / field);
  context.fillStyle = getFill(context);
  context.fill(new Path2D(path));
  await writeFile(`assets/icons/${file}`, await canvas.encode('png'));
}

await drawHeart('heartOff.png', HEART_OUTLINE_PATH, 256, () => '#ffffff88');
await drawHeart('heartOn.png', HEART_PATH, 50, (context) => {
  const love = context.createLinearGradient(49, 3.7359, 1.67223, 47.0016);
  love.addColorStop(0, darkColors.loveGradEnd);
  love.addColorStop(1, darkColors.loveGradStart);
  return love;
});
