import type { Random } from '../../random';
import { CLOTHS } from './cloths';
import { addFigure } from './figure';
import { FRAMES } from './frames';
import { mix, type Triple } from './maths';
import type { Mesh } from './mesh';
import { type Palette, PALETTES } from './palettes';
import type { Person } from './person';
import { type Pose, POSES } from './poses';
import type { Scene } from './scene';
import { createStage } from './sets';
import type { Framing } from '../shots';
import type { Outfit } from './wardrobe';

const PALETTE: Palette = { ...PALETTES[7]!, wall: [0.72, 0.72, 0.7] };

const OUTFIT: Outfit = {
  top: 'loose',
  sleeve: 'long',
  legs: 'trousers',
  neckline: true,
  flat: true,
  cloth: CLOTHS.cotton(PALETTE.dark),
  lower: CLOTHS.cotton(PALETTE.cloth),
};

interface Plain {
  readonly framing: Framing;
  /** How far the body turns from the camera. */
  readonly turn: number;
  readonly pose?: Pose;
  readonly look?: Triple;
  /** How far the model stands before the middle of the room. */
  readonly ahead?: number;
}

/** For a model's card: plain clothes, plain light, nothing to hide. */
export function composePlain(mesh: Mesh, r: Random, who: Person, plain: Plain): Scene {
  const { framing, turn, pose = POSES.still, look = [0, 0, 0], ahead = 0 } = plain;
  const stage = createStage('highKey', r, PALETTE, 1);
  const frame = FRAMES[framing];
  const bare = { ...who, makeup: 0 };
  addFigure(mesh, bare, pose, OUTFIT, { turn, look, detail: 36, place: [0, 0, ahead] });

  const { hip } = POSES.still;
  const target: Triple = [0, mix(hip[1], hip[1] + 0.705, frame.aim), 0];
  return {
    ...stage,
    mesh,
    camera: { target, eye: [0, target[1], frame.distance], lens: frame.lens * 0.9, tilt: 0 },
    centre: target,
    reach: 1.5 + Math.abs(ahead),
  };
}

/** The plain poses that agencies ask for, in the order of their picture numbers. */
export const DIGITALS: readonly Plain[] = [
  { framing: 'bust', turn: 0 },
  { framing: 'full', turn: 0 },
  { framing: 'full', turn: 1.5 },
  { framing: 'full', turn: 0.75 },
];

const TURN = Math.PI * 2;

/** A moment of the film in which a model says hello: a look to one side, to the other, and at us. */
export const getIntroMoment = (share: number): Plain => ({
  framing: 'bust',
  turn: 0.5 * Math.sin(share * TURN),
  look: [0.25 * Math.sin(share * TURN + 0.5), 0.03 * Math.sin(share * TURN * 2), 0],
});

/** A moment of the walk towards the camera, in so many steps. */
export function getWalkMoment(share: number, steps = 6): Plain {
  const stride = Math.sin(share * steps * Math.PI);
  const lift = Math.cos(share * steps * Math.PI);
  const { hands, hip } = POSES.still;
  return {
    framing: 'full',
    turn: 0,
    ahead: mix(-2.6, 2, share),
    pose: {
      ...POSES.still,
      hip: [0.02 * lift, hip[1] - 0.025 * Math.abs(stride), 0],
      feet: [
        [-0.06, 0.07 * Math.max(0, lift), 0.32 * stride],
        [0.06, 0.07 * Math.max(0, -lift), -0.32 * stride],
      ],
      hands: [
        [hands[0][0], hands[0][1], -0.2 * stride],
        [hands[1][0], hands[1][1], 0.2 * stride],
      ],
    },
  };
}
