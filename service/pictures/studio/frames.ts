import type { Framing } from '../shots';

interface Frame {
  /** Height of the frame in metres. */
  readonly lens: number;
  /** What it aims at, from the hip (0) to the head (1). */
  readonly aim: number;
  /** How far the lens stands above its aim, and away from it. */
  readonly rise: number;
  readonly distance: number;
}

const frame = (lens: number, aim: number, rise: number, distance: number): Frame => ({
  lens,
  aim,
  rise,
  distance,
});

export const FRAMES: Readonly<Record<Framing, Frame>> = {
  far: frame(4.4, 0.35, -0.3, 9),
  full: frame(2.3, -0.02, -0.15, 7),
  low: frame(2.25, 0, -0.72, 4.5),
  high: frame(2.2, 0.05, 1.7, 4.5),
  knee: frame(1.5, 0.42, 0, 5),
  half: frame(0.95, 0.72, 0, 4),
  torso: frame(0.62, 0.3, 0.02, 3),
  eyes: frame(0.17, 1.02, 0, 1.5),
  lips: frame(0.1, 0.905, 0, 1.5),
  ear: frame(0.27, 0.93, 0, 1.8),
  bust: frame(0.62, 0.86, 0.02, 3),
  close: frame(0.4, 0.97, 0, 2.4),
  seated: frame(1.75, 0.12, 0.1, 6),
};
