import type { Triple } from './maths';

type Pair = readonly [Triple, Triple];

/** Metres, feet near the floor, facing the camera; the first of a pair is on the left of the frame. */
export interface Pose {
  readonly hip: Triple;
  /** How far the neck stands from above the hip. */
  readonly lean: Triple;
  /** Tilt of the shoulders. */
  readonly drop: number;
  /** Where the hands reach, from the neck, and the way the elbows point. */
  readonly hands: Pair;
  readonly elbows: Pair;
  /** Where the feet stand, from the floor below the hip, and the way the knees point. */
  readonly feet: Pair;
  readonly knees: Pair;
  /** Yaw, pitch and roll of the head. */
  readonly look: Triple;
}

const STANDING: Pose = {
  hip: [0, 1.03, 0],
  lean: [0, 0, 0],
  drop: 0,
  hands: [
    [-0.3, -0.66, 0.06],
    [0.3, -0.66, 0.06],
  ],
  elbows: [
    [-1, 0, -0.6],
    [1, 0, -0.6],
  ],
  feet: [
    [-0.1, 0, 0.02],
    [0.1, 0, 0],
  ],
  knees: [
    [-0.2, 0, 1],
    [0.2, 0, 1],
  ],
  look: [0, 0, 0],
};

const pose = (change: Partial<Pose>): Pose => ({ ...STANDING, ...change });

export const POSES = {
  still: pose({
    feet: [
      [-0.07, 0, 0.03],
      [0.08, 0, -0.02],
    ],
    look: [0.25, 0, 0.03],
  }),
  contrapposto: pose({
    hip: [0.06, 1.02, 0],
    lean: [-0.05, 0, -0.02],
    drop: 0.035,
    hands: [
      [-0.2, -0.47, 0.05],
      [0.27, -0.66, 0.04],
    ],
    feet: [
      [-0.2, 0, 0.12],
      [0, 0, 0],
    ],
    look: [-0.5, -0.05, -0.08],
  }),
  handsOnHips: pose({
    hip: [-0.03, 1.01, 0],
    lean: [0.03, 0, 0],
    drop: -0.02,
    hands: [
      [-0.17, -0.44, 0.06],
      [0.18, -0.44, 0.06],
    ],
    elbows: [
      [-1, 0, -0.3],
      [1, 0, -0.3],
    ],
    feet: [
      [-0.22, 0, 0.05],
      [0.16, 0, 0],
    ],
    look: [0.35, -0.12, 0],
  }),
  stride: pose({
    hip: [0, 0.99, 0],
    lean: [0, 0, 0.05],
    hands: [
      [-0.25, -0.6, 0.25],
      [0.27, -0.6, -0.22],
    ],
    feet: [
      [-0.05, 0.03, -0.36],
      [0.05, 0, 0.36],
    ],
    look: [0.1, 0.03, 0],
  }),
  armsUp: pose({
    hip: [0.05, 1.02, 0],
    lean: [-0.06, 0, -0.03],
    drop: 0.03,
    hands: [
      [-0.08, 0.42, -0.02],
      [0.16, 0.4, 0.02],
    ],
    elbows: [
      [-1, 0.4, 0.2],
      [1, 0.3, 0.1],
    ],
    feet: [
      [-0.16, 0, 0.1],
      [0.02, 0, 0],
    ],
    look: [0.6, -0.2, 0.12],
  }),
  reach: pose({
    hip: [-0.05, 1.01, 0],
    lean: [0.1, 0, 0],
    drop: -0.06,
    hands: [
      [-0.62, 0.12, 0.05],
      [0.5, -0.42, 0],
    ],
    elbows: [
      [-0.3, -1, 0],
      [0.6, -0.5, -0.4],
    ],
    feet: [
      [-0.14, 0, 0.1],
      [0.22, 0.03, -0.12],
    ],
    look: [-1, -0.2, 0.1],
  }),
  handToFace: pose({
    hip: [0.05, 1.02, 0],
    lean: [-0.04, 0, 0],
    drop: 0.03,
    hands: [
      [-0.12, -0.05, 0.15],
      [0.13, -0.4, 0.14],
    ],
    elbows: [
      [-0.7, -1, 0.3],
      [1, 0, -0.2],
    ],
    feet: [
      [-0.12, 0, 0.12],
      [0.03, 0, 0],
    ],
    look: [-0.35, 0.08, -0.12],
  }),
  handToHat: pose({
    hip: [0.05, 1.02, 0],
    lean: [-0.05, 0, 0],
    drop: 0.04,
    hands: [
      [-0.27, 0.08, 0.14],
      [0.27, -0.6, 0.02],
    ],
    elbows: [
      [-1, -0.7, 0.1],
      [1, 0, -0.4],
    ],
    feet: [
      [-0.2, 0, 0.1],
      [0, 0, 0],
    ],
    look: [-0.4, 0.08, 0.08],
  }),
  armsFolded: pose({
    hip: [0, 1.02, 0],
    lean: [0, 0, -0.02],
    hands: [
      [0.06, -0.25, 0.2],
      [-0.05, -0.29, 0.15],
    ],
    elbows: [
      [-1, -0.6, 0.4],
      [1, -0.6, 0.4],
    ],
    feet: [
      [-0.13, 0, 0.03],
      [0.13, 0, 0],
    ],
    look: [0.2, -0.06, 0.04],
  }),
  sway: pose({
    hip: [0.12, 1, 0],
    lean: [-0.2, 0, -0.04],
    drop: 0.08,
    hands: [
      [-0.4, -0.5, 0.1],
      [0.05, 0.3, 0.06],
    ],
    elbows: [
      [-1, 0, -0.3],
      [1, 0.5, 0.2],
    ],
    feet: [
      [-0.14, 0, 0.16],
      [0.08, 0, -0.05],
    ],
    look: [-0.7, -0.25, -0.25],
  }),
  seated: pose({
    hip: [0, 0.52, 0],
    lean: [0.02, 0, 0.07],
    drop: 0.03,
    hands: [
      [-0.12, -0.5, 0.38],
      [0.2, -0.5, 0.32],
    ],
    elbows: [
      [-1, -0.3, -0.2],
      [1, -0.3, -0.2],
    ],
    feet: [
      [-0.12, 0, 0.5],
      [0.14, 0, 0.42],
    ],
    knees: [
      [-0.2, 1, 0.8],
      [0.2, 1, 0.8],
    ],
    look: [-0.4, 0.05, 0.06],
  }),
  seatedForward: pose({
    hip: [0, 0.52, 0],
    lean: [-0.03, -0.06, 0.26],
    hands: [
      [0.02, -0.42, 0.3],
      [0.06, -0.44, 0.28],
    ],
    elbows: [
      [-1, -0.3, 0],
      [1, -0.3, 0],
    ],
    feet: [
      [-0.24, 0, 0.42],
      [0.24, 0, 0.46],
    ],
    knees: [
      [-0.5, 1, 0.8],
      [0.5, 1, 0.8],
    ],
    look: [0.3, -0.02, 0],
  }),
  floor: pose({
    hip: [0.1, 0.14, 0],
    lean: [0.16, -0.03, -0.1],
    drop: -0.04,
    hands: [
      [-0.34, -0.3, 0.36],
      [0.32, -0.58, -0.06],
    ],
    elbows: [
      [-1, 0, 0],
      [1, -0.2, -0.6],
    ],
    feet: [
      [-0.62, 0, 0.3],
      [-0.4, 0, 0.42],
    ],
    knees: [
      [-0.2, 1, 0.3],
      [0, 0.8, 0.6],
    ],
    look: [-0.5, -0.02, 0.1],
  }),
  crouch: pose({
    hip: [0, 0.36, -0.05],
    lean: [0, -0.05, 0.18],
    hands: [
      [-0.14, -0.35, 0.38],
      [0.16, -0.38, 0.36],
    ],
    elbows: [
      [-1, -0.4, 0.2],
      [1, -0.4, 0.2],
    ],
    feet: [
      [-0.17, 0, 0.1],
      [0.17, 0.03, 0],
    ],
    knees: [
      [-0.6, 0.4, 1],
      [0.6, 0.4, 1],
    ],
    look: [0.2, -0.05, 0],
  }),
} as const satisfies Record<string, Pose>;

export type PoseName = keyof typeof POSES;
