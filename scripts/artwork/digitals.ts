import type { Canvas } from '@napi-rs/canvas';

import { composePlain, DIGITALS } from '../../service/pictures/studio/digitals';
import { addFigure } from '../../service/pictures/studio/figure';
import type { Person } from '../../service/pictures/studio/person';
import { type Pose, POSES } from '../../service/pictures/studio/poses';
import { createStage } from '../../service/pictures/studio/sets';
import { createHat, type Outfit } from '../../service/pictures/studio/wardrobe';
import { random } from '../../service/random';
import { aim, cast, dress, paint } from './casting';
import { Paper } from './paper';
import { photograph } from './photograph';

const [WIDTH, HEIGHT] = [396, 600];

const guide = cast(random('digitals'), 'tan', 'woman', 'bun');
const example = cast(random('examples'), 'pale', 'woman', 'slick');

/** A plain picture for a model's card, of one of the shots that agencies ask for. */
const takePlain = (who: Person, shot: number, width = WIDTH, height = HEIGHT) =>
  photograph({
    width,
    height,
    grade: 'clean',
    seed: `plain ${shot}`,
    compose(mesh, r) {
      const scene = composePlain(mesh, r, who, DIGITALS[shot]!);
      const { lens } = scene.camera;
      return { ...scene, camera: { ...scene.camera, lens: shot ? lens * 0.84 : lens } };
    },
  });

interface Mistake {
  readonly set: string;
  readonly stance: Pose;
  readonly outfit: Outfit;
  readonly lens: number;
  readonly height: number;
  readonly turn?: number;
  readonly tilt?: number;
}

const r = random('mistakes');
const palette = paint('#5a2a4a', '#ff6a3a', '#3a50f0');

/** A hat and moody light, a busy room and a wide coat, a pose in a costume, and too far away. */
const MISTAKES: readonly Mistake[] = [
  {
    set: 'gels',
    stance: POSES.handToFace,
    outfit: { ...dress('coat', 'wool', r, ['#c2331f']), hat: createHat('wide', palette, r) },
    lens: 0.62,
    height: 1.66,
    turn: 0.3,
    tilt: 0.14,
  },
  {
    set: 'night',
    stance: POSES.armsFolded,
    outfit: dress('coat', 'wool', r, ['#c8b08a']),
    lens: 1.25,
    height: 1.2,
    turn: 0.8,
  },
  {
    set: 'curtain',
    stance: POSES.sway,
    outfit: dress('ball', 'satin', r, ['#8a5ad0']),
    lens: 1.9,
    height: 0.95,
    tilt: -0.1,
  },
  {
    set: 'dusk',
    stance: POSES.seated,
    outfit: dress('knit', 'wool', r, ['#20242e']),
    lens: 3.4,
    height: 0.9,
    turn: -0.6,
  },
];

const takeBadly = (
  { set, stance, outfit, lens, height, turn = 0, tilt = 0 }: Mistake,
  width: number,
  high: number,
) =>
  photograph({
    width,
    height: high,
    seed: `mistake ${set}`,
    compose(mesh, random) {
      const stage = createStage(set, random, palette, 1);
      addFigure(mesh, example, stance, outfit, { turn, detail: 36 });
      const scene = aim(mesh, stage, [0, height, 0], [0, height, 5], lens);
      return { ...scene, camera: { ...scene.camera, tilt } };
    },
  });

/** Four pictures side by side. */
function drawRow(take: (index: number, width: number, height: number) => Canvas): Canvas {
  const paper = new Paper(880, 325, 1.5);
  for (let index = 0; index < 4; index++) {
    paper.picture(take(index, 318, 488), [index * 222.7, 0, 212, 325], 0);
  }
  return paper.canvas;
}

export const digitals = {
  digitalsHeadshot: () => takePlain(guide, 0),
  digitalsFullBodyFront: () => takePlain(guide, 1),
  digitalsHalfTurn: () => takePlain(guide, 2),
  digitalsThreeQuarterTurn: () => takePlain(guide, 3),
  modelDigitalsExampleGood: () => drawRow((index, width, height) => takePlain(example, index, width, height)),
  modelDigitalsExampleBad: () =>
    drawRow((index, width, height) => takeBadly(MISTAKES[index]!, width, height)),
} satisfies Record<string, () => Canvas>;
