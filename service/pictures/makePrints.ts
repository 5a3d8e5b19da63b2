// Draws the small prints of every picture of the world: npx tsx service/pictures/makePrints.ts
// To be run again whenever the pictures look different, or the world has new ones.
import { mkdir, rm, writeFile } from 'node:fs/promises';

import { createCanvas, loadImage } from '@napi-rs/canvas';

import { Db } from '../db';
import { digitals } from '../profile/digitals';
import { members } from '../profile/members';
import { works } from '../work/works';
import { createOrder } from './createOrder';
import { perform } from './drawingThreads';
import { parsePictureId } from './pictureIds';
import type { PictureOrder } from './pictureOrder';
import { DRAWN_FOLDER, getPrintName, PRINTS_FOLDER } from './pictureStore';
import type { Size } from './size';

const QUALITY = 68;
/** Drawn twice as large as they are kept: finer edges, less grain, smaller files. */
const DETAIL = 2;

const BOXES: Readonly<Record<PictureOrder['kind'], Size>> = {
  work: { width: 400, height: 560 },
  cover: { width: 400, height: 560 },
  digital: { width: 400, height: 560 },
  headshot: { width: 240, height: 240 },
  hero: { width: 700, height: 300 },
  logo: { width: 500, height: 200 },
};

function listPictures(db: Db): Map<string, PictureOrder> {
  const uuids = [
    ...db.get(works).all.map(({ uuid }) => uuid),
    ...db.get(members).all.flatMap(({ id, profile }) => [
      profile.headshotUuid,
      profile.heroUuid,
      profile.logoUuid,
      ...db
        .get(digitals)
        .of(id)
        .map(({ attachment }) => attachment?.uuid ?? null),
    ]),
  ];
  const orders = uuids.flatMap((uuid) => {
    const id = parsePictureId(uuid ?? '');
    if (!id) return [];
    const { width, height } = BOXES[id.kind];
    return [createOrder(db, id, { width: width * DETAIL, height: height * DETAIL })];
  });
  return new Map(orders.map((order) => [getPrintName(order), order]));
}

async function makePrint(name: string, order: PictureOrder): Promise<number> {
  const image = await loadImage(await perform({ order }));
  const canvas = createCanvas(Math.round(image.width / DETAIL), Math.round(image.height / DETAIL));
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, 0, 0, canvas.width, canvas.height);
  const bytes = canvas.toBuffer('image/webp', QUALITY);
  await writeFile(PRINTS_FOLDER + name, bytes);
  return bytes.length;
}

for (const folder of [PRINTS_FOLDER, DRAWN_FOLDER]) await rm(folder, { recursive: true, force: true });
await mkdir(PRINTS_FOLDER, { recursive: true });
const pictures = listPictures(new Db());
const sizes = await Promise.all([...pictures].map(([name, order]) => makePrint(name, order)));
const megabytes = sizes.reduce((sum, size) => sum + size, 0) / 1e6;
console.log(`${sizes.length} prints, ${megabytes.toFixed(1)} MB`);
