// Draws the app's icons and the splash picture from the service's mark: npx tsx scripts/drawIcons.mts
import { writeFile } from 'node:fs/promises';

import { createCanvas, Path2D } from '@napi-rs/canvas';

import { BURST_GRADIENT, BURST_PATH } from '../src/ui/icons/burstPath';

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
