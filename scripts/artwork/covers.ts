import type { Canvas } from '@napi-rs/canvas';

import type { Look } from '../../service/pictures/look';
import { draw } from '../../service/pictures/studio/draw';
import { scale } from './photograph';

/** Magazines that exist nowhere but here. */
const MAGAZINES = [
  ['Ostra', 18],
  ['Halden', 53],
  ['Mirelle', 43],
  ['Lumen', 40],
  ['Noorde', 7],
  ['Fold', 4],
  ['Quietly', 30],
  ['Verande', 34],
  ['Fold', 28],
] as const;

const covers = new Map<number, Canvas>();

/** A magazine's cover, 540 wide. */
export function getCover(index: number): Canvas {
  const known = covers.get(index);
  if (known) return known;
  const [title, number] = MAGAZINES[index % MAGAZINES.length]!;
  const cover = scale(draw({ kind: 'cover', number, copy: 0, width: 1080, height: 1404, title }), 540, 702);
  covers.set(index, cover);
  return cover;
}

/** A photograph from the shoots that also fill the stand-in's feed. */
export const getPhoto = (number: number, width: number, height: number): Canvas =>
  scale(draw({ kind: 'work', number, copy: 0, width: width * 2, height: height * 2 }), width, height);

export const getHeadshot = (number: number, look: Look): Canvas =>
  scale(draw({ kind: 'headshot', number, copy: 0, width: 400, height: 400, look }), 200, 200);
