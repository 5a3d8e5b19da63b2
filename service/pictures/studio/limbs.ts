import { createMaterial, type Material } from './materials';
import { add, toUnit, type Triple } from './maths';
import type { Mesh, Station } from './mesh';

/** A station of a tube around a joint: half width and depth there, and how far it lies above and before the joint. */
export const ring = (joint: Triple, width: number, depth = width, up = 0, ahead = 0): Station => [
  joint[0],
  joint[1] + up,
  joint[2] + ahead,
  width,
  depth,
];

const LONGEST = 0.995;

/** The middle joint and the reached end of a limb of two bones; `hint` is the way the middle joint points. */
export function bendLimb(
  from: Triple,
  to: Triple,
  upper: number,
  lower: number,
  hint: Triple,
): readonly [Triple, Triple] {
  const way: Triple = [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
  const line = toUnit(way);
  const reach = Math.min(Math.hypot(...way) || 1e-6, (upper + lower) * LONGEST);
  const along = (upper * upper - lower * lower + reach * reach) / (2 * reach);
  const off = Math.sqrt(Math.max(upper * upper - along * along, 0));
  const shared = hint[0] * line[0] + hint[1] * line[1] + hint[2] * line[2];
  const out = toUnit([hint[0] - line[0] * shared, hint[1] - line[1] * shared, hint[2] - line[2] * shared]);
  const middle: Triple = [
    line[0] * along + out[0] * off,
    line[1] * along + out[1] * off,
    line[2] * along + out[2] * off,
  ];
  return [add(from, middle), add(from, [line[0] * reach, line[1] * reach, line[2] * reach])];
}

/** `side` is -1 for the hand on the left of the frame. */
export function addHand(mesh: Mesh, elbow: Triple, wrist: Triple, material: Material, side: number) {
  const out = toUnit([wrist[0] - elbow[0], wrist[1] - elbow[1], wrist[2] - elbow[2]]);
  const across: Triple = Math.abs(out[2]) > 0.8 ? [1, 0, 0] : toUnit([out[2] * 0.3, 0.1, 1]);
  const go = (ahead: number, aside: number): Triple => [
    wrist[0] + out[0] * ahead + across[0] * aside,
    wrist[1] + out[1] * ahead + across[1] * aside,
    wrist[2] + out[2] * ahead + across[2] * aside,
  ];
  const slim = { side: across, around: 6, along: 6 };

  const palm = [
    ring(go(-0.06, 0), 0.021),
    ring(go(-0.01, 0), 0.022, 0.019),
    ring(go(0.03, 0), 0.032, 0.015),
    ring(go(0.075, 0), 0.036, 0.013),
    ring(go(0.09, 0), 0.02, 0.006),
  ];
  mesh.tube(palm, material, { side: across, around: 10, along: 8 });

  [0.066, 0.08, 0.075, 0.056].forEach((length, finger) => {
    const aside = (finger - 1.5) * 0.0175;
    const curl = 0.012 + finger * 0.004;
    const tip = add(go(0.08 + length, aside * 1.12), [-side * curl, -curl * 0.5, -curl]);
    const middle = go(0.08 + length * 0.5, aside * 1.1);
    mesh.tube(
      [ring(go(0.07, aside), 0.009), ring(middle, 0.0082), ring(tip, 0.006), ring(tip, 0.001)],
      material,
      slim,
    );
  });

  const thumb = [
    ring(go(0.01, 0.02), 0.012),
    ring(go(0.05, 0.045), 0.01),
    ring(go(0.085, 0.055), 0.007),
    ring(go(0.088, 0.056), 0.001),
  ];
  mesh.tube(thumb, material, slim);
}

interface ShoeOptions {
  readonly side: number;
  readonly heel: number;
  readonly flat: boolean;
  readonly hipHeight: number;
}

export function addShoe(mesh: Mesh, ankle: Triple, { side, heel, flat, hipHeight }: ShoeOptions) {
  const leather = createMaterial('#111111', { gloss: 0.5, polish: 30 });
  // Who sits on the floor lays the feet down.
  const down = hipHeight < 0.3 ? -heel * 0.2 : 0.018 - heel;
  const toe = (share: number) =>
    add(ankle, [side * 0.035 * share, down * Math.min(share * 1.25, 1), 0.135 * share]);
  const upper = [
    ring(ankle, 0.034, 0.036, 0.05, -0.012),
    ring(ankle, 0.034, 0.045, -0.015),
    ring(toe(0.58), 0.037, 0.028),
    ring(toe(1), 0.026, 0.015),
    ring(toe(1.12), 0.004),
  ];
  mesh.tube(upper, leather, { around: 12, along: 14 });
  if (flat || hipHeight <= 0.3) return;
  const stiletto = [ring(ankle, 0.02, 0.02, -0.02, -0.035), ring(ankle, 0.006, 0.006, 0.002 - heel, -0.045)];
  mesh.tube(stiletto, leather, { around: 6, along: 3 });
}
