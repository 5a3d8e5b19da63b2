import { type SurfacePoint, tint } from './materials';
import { bell, mixTriples, scale, smooth, type Triple } from './maths';
import { ripple } from './noise';
import type { Person } from './person';

const DARK: Triple = [0.012, 0.008, 0.007];

/** Everything that is painted has its place across (u, the nose at 0) and up (v, the eyes at 0) the face. */
export function paintFace(who: Person): (point: SurfacePoint) => void {
  const paintEye = createEye(who);
  const paintMouth = createMouth(who);
  const { hair, age, beard, brow, makeup, mouth, noseWidth, style } = who;
  const toHair = scale(hair, 0.7);
  const browColor: Triple = [
    Math.min(hair[0] * 0.5, 0.09),
    Math.min(hair[1] * 0.5, 0.09),
    Math.min(hair[2] * 0.5, 0.09),
  ];
  const blush = 0.1 + makeup * 0.25;

  return (point) => {
    const { u: x, v: y } = point;
    const aside = Math.abs(x);
    if (aside > 0.34) return;

    if (style !== 'bald' && y > 0.08) {
      const edge = y - 0.235 + 1.1 * Math.max(0, aside - 0.2) + ripple(x * 120, y * 14) * 0.02;
      tint(point, toHair, smooth(-0.02, 0.03, edge) * 0.85);
    }

    const pore = 1 + ripple(x * 70, y * 70) * 0.035 + ripple(x * 14, y * 14) * 0.04;
    const cheek = y > -0.35 && y < 0.1 ? bell(aside - 0.2, 0.09) * bell(y + 0.13, 0.08) * blush : 0;
    point.r *= pore;
    point.g *= pore * (1 - cheek);
    point.b *= pore * (1 - cheek * 0.8);

    if (age > 0.6) paintYears(point, aside, y, age);
    if (y > -0.08 && y < 0.12 && aside < 0.27) {
      paintEye(point, x, aside, y);
      const off = Math.abs(y - 0.088 - 0.008 * bell(aside - 0.17, 0.06) + smooth(0.18, 0.27, aside) * 0.026);
      const thick = 0.0115 * brow * smooth(0.265, 0.13, aside);
      if (off < thick * 1.5) {
        const ends = smooth(0.056, 0.08, aside) * smooth(0.25, 0.225, aside);
        const strands = 0.72 + ripple(x * 190 + y * 120, y * 60) * 0.25;
        tint(point, browColor, ends * smooth(thick * 1.5, thick * 0.6, off) * strands);
      }
    }
    if (y < -0.17 && y > -0.215) {
      tint(point, DARK, bell(aside - 0.034 * noseWidth, 0.014) * bell(y + 0.198, 0.009) * 0.75);
    }
    if (y < -0.23 && y > -0.34 && aside < mouth * 1.1) paintMouth(point, aside, y);
    if (beard && y < 0) {
      const roundMouth = smooth(0.11, 0.09, aside) * smooth(-0.34, -0.315, y) * smooth(-0.23, -0.26, y);
      const growth = smooth(-0.12, -0.24, y + (0.28 - aside) * 0.25) * (1 - roundMouth);
      tint(point, toHair, growth * beard * (0.6 + ripple(x * 150, y * 90) * 0.35));
    }
  };
}

/** Folds beside the nose and lines on the forehead. */
function paintYears(point: SurfacePoint, aside: number, y: number, age: number) {
  const fold =
    y < -0.1 && y > -0.36
      ? bell(aside - 0.115 - (-0.19 - y) * 0.35, 0.012) * smooth(-0.33, -0.28, y) * smooth(-0.16, -0.2, y)
      : 0;
  const lines =
    y > 0.15 ? bell(Math.sin(y * 95) * 0.5, 0.25) * smooth(0.15, 0.2, y) * smooth(0.2, 0.05, aside) * 0.5 : 0;
  const shade = 1 - (fold + lines) * (age - 0.5) * 0.5;
  point.r *= shade;
  point.g *= shade * shade;
  point.b *= shade * shade;
}

function createEye({ skin, iris, eyes, gap, makeup, closed }: Person) {
  const white: Triple = [0.2 + skin[1] * 0.32, 0.18 + skin[1] * 0.32, 0.17 + skin[1] * 0.32];
  const socket: Triple = [skin[0] * 0.35, skin[1] * 0.25, skin[2] * 0.25];
  const shadow = 0.18 + makeup * 0.45;
  const liner = 0.2 + makeup * 0.12;

  return (point: SurfacePoint, x: number, aside: number, y: number) => {
    const across = (aside - gap) / (0.064 * eyes);
    const lid = 1 - across * across;
    const up = (y + 0.004 - across * 0.006) / (0.03 * eyes);
    tint(point, socket, bell(across, 1.1) * bell(up - 1.2, 1.1) * shadow);
    if (lid < 0 || up > 1.4 || up < -1.2) return;
    if (closed) {
      tint(point, DARK, bell(up + lid * 0.5, 0.17) * smooth(-0.05, 0.25, lid) * 0.9);
      return;
    }

    const open =
      smooth(-0.1, 0.12, lid * 0.85 - up) * smooth(-0.1, 0.12, lid * 0.55 + up) * smooth(0, 0.15, lid);
    const fromPupil = Math.hypot(aside - gap, y - 0.003) / 0.027;
    tint(point, white, open);
    tint(point, iris, open * smooth(1.08, 0.92, fromPupil));
    const pupil = smooth(0.5, 0.4, fromPupil);
    const rim = bell(fromPupil - 1, 0.12) * 0.7;
    const underLid = smooth(0.35, 0.9, up / Math.max(lid, 0.1)) * 0.6;
    tint(point, DARK, open * Math.max(pupil, rim, underLid));
    // The lamp, seen in the eye.
    if (Math.hypot(x - Math.sign(x) * gap + 0.009, y - 0.013) < 0.005) point.r = point.g = point.b = 1;
    tint(point, DARK, bell(up - lid * 0.88, liner) * smooth(-0.05, 0.2, lid) * 0.92);
    tint(point, DARK, bell(up + lid * 0.58, 0.1) * smooth(0, 0.4, lid) * 0.35);
  };
}

function createMouth({ skin, lipstick, makeup, lips, mouth }: Person) {
  const light = Math.min(1, 0.4 + skin[0]);
  const bare: Triple = [skin[0] * 0.75, skin[1] * 0.5, skin[2] * 0.5];
  const color = mixTriples(bare, scale(lipstick, light), makeup > 0.35 ? 0.85 : 0);

  return (point: SurfacePoint, aside: number, y: number) => {
    const across = aside / mouth;
    const edge = 1 - across * across;
    const up = y + 0.283 - across * across * 0.006;
    const bow = 0.021 * lips * (1 - 0.3 * bell(aside, 0.014) + 0.12 * bell(aside - 0.025, 0.02)) * edge;
    const low = 0.034 * lips * (1 - across * across * across * across);
    const lip =
      smooth(bow + 0.004, bow - 0.003, up) *
      smooth(-low - 0.005, -low + 0.004, up) *
      smooth(1.02, 0.9, across);
    tint(point, color, lip * 0.9);
    point.gloss += lip * (0.05 + makeup * 0.25);
    const parting = bell(up + 0.003 * bell(aside, 0.03), 0.0035) * smooth(1.1, 0.8, across);
    tint(point, DARK, parting * 0.75);
  };
}
