import { smooth } from './maths';
import { clouds, noise } from './noise';

type Bump = (angle: number, along: number) => number;

/** Cloth that hangs: folds run down and grow towards the hem. */
export const createFolds =
  (count: number, depth: number, phase: number): Bump =>
  (angle, along) =>
    smooth(0.08, 1, along) *
    depth *
    (0.55 * Math.sin(angle * count + phase + along * 1.2) +
      0.3 * Math.sin(angle * (count * 2 + 1) + phase * 2 - along * 2) +
      0.6 * noise(Math.cos(angle) * 3 + phase, Math.sin(angle) * 3 + along * 1.5));

/** Cloth that is worn: small creases all over. */
export const createCreases =
  (depth: number, phase: number): Bump =>
  (angle, along) =>
    depth *
    smooth(0, 0.3, along) *
    clouds(Math.cos(angle) * 1.3 + phase + along * 3, Math.sin(angle) * 1.3 + along * 9);
