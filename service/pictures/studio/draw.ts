import type { Canvas } from '@napi-rs/canvas';

import { random, type Random } from '../../random';
import { expose } from './camera';
import { composeHeadshot, composeShot } from './compose';
import { cutOut, develop, enlarge } from './develop';
import { composePlain, DIGITALS } from './digitals';
import { getGrade, type GradeName } from './grades';
import { drawOwnLogo, drawWordMark, letterCover } from './lettering';
import type { Look } from '../look';
import { Mesh } from './mesh';
import { createPerson } from './person';
import type { PictureOrder } from '../pictureOrder';
import { getPrint } from '../prints';
import { type Shot, SHOTS } from '../shots';

const WORK_GRADES: readonly GradeName[] = [
  'clean',
  'clean',
  'film',
  'film',
  'faded',
  'rich',
  'rich',
  'rich',
  'silver',
  'platinum',
  'cold',
];
const PORTRAIT_GRADES: readonly GradeName[] = ['clean', 'film', 'clean', 'film', 'rich', 'platinum'];

/** Shots with room for a masthead above the head. */
const COVER_SHOTS = SHOTS.filter(
  ({ framing, pose, places }) =>
    ['half', 'knee', 'bust', 'full'].includes(framing) && pose !== 'armsUp' && !places.includes('stairs'),
);
const HERO_SHOTS = SHOTS.filter(({ framing }) => ['far', 'eyes', 'seated'].includes(framing));

const mesh = new Mesh();

/** Draws a picture at its full size. The same order always gives the same picture. */
export function draw(order: PictureOrder): Canvas {
  const { kind, number, copy, title = '', look } = order;
  const r = random(kind, number, ...(copy > 0 ? [copy] : []));
  switch (kind) {
    case 'logo':
      return title === 'Pelgra'
        ? drawOwnLogo(order.width, order.height)
        : drawWordMark(title, order.width, order.height, r);
    case 'work': {
      const print = getPrint(number);
      return takeShot(order, print.shot, print.looks, r);
    }
    case 'hero':
      return takeShot(order, r.pick(HERO_SHOTS), [], r);
    case 'cover':
      return takeShot(order, r.pick(COVER_SHOTS), [], r);
    case 'headshot':
    case 'digital':
      return takePortrait(order, look, r);
  }
}

function takeShot(order: PictureOrder, shot: Shot, looks: readonly Look[], r: Random): Canvas {
  const { width, height, title = '' } = order;
  const isCover = order.kind === 'cover';
  mesh.reset();
  const scene = composeShot(mesh, r, shot, looks, isCover);
  const grade = getGrade(r.pick(WORK_GRADES));

  // The closer the shot, the less of it is in focus: it is exposed smaller and enlarged.
  const { lens } = scene.camera;
  const zoom = isCover || width < 320 ? 1 : lens < 0.32 ? 2 : lens < 1.05 ? 1.25 : 1;
  const [w, h] = [Math.ceil(width / zoom), Math.ceil(height / zoom)];
  const light = expose(scene, w, h);
  const photo = develop(light, w, h, grade, r);
  if (isCover) return letterCover(photo, cutOut(light, width, Math.round(height * 0.3)), title, r);
  return zoom > 1 ? enlarge(photo, width, height) : photo;
}

function takePortrait(
  { kind, number, copy, width, height }: PictureOrder,
  look: Look | undefined,
  r: Random,
) {
  mesh.reset();
  // Headshot and digitals show the same face.
  const who = createPerson(random('face', number), look);
  const isDigital = kind === 'digital';
  const scene = isDigital
    ? composePlain(mesh, r, who, DIGITALS[copy % DIGITALS.length]!)
    : composeHeadshot(mesh, r, who);
  const grade = getGrade(isDigital ? 'clean' : r.pick(PORTRAIT_GRADES));
  const light = expose(scene, width, height);
  return develop(light, width, height, grade, r);
}
