import { mixTriples, readColor, scale, type Triple } from './maths';
import { ripple } from './noise';

/** One point of a surface while it is lit. Its texture may change its colour, gloss and normal. */
export interface SurfacePoint {
  u: number;
  v: number;
  x: number;
  y: number;
  z: number;
  nx: number;
  ny: number;
  nz: number;
  r: number;
  g: number;
  b: number;
  gloss: number;
}

export interface Material {
  readonly color: Triple;
  readonly gloss: number;
  readonly polish: number;
  /** How much brighter it is where it turns away. */
  readonly sheen: number;
  /** How far light reaches around it. */
  readonly wrap: number;
  /** How far light travels inside it. */
  readonly bleed: number;
  readonly texture: ((point: SurfacePoint) => void) | undefined;
}

export function createMaterial(
  color: Triple | string,
  options: Partial<Omit<Material, 'color'>> = {},
): Material {
  const linear = typeof color === 'string' ? readColor(color) : color;
  return {
    color: linear,
    gloss: 0,
    polish: 20,
    sheen: 0,
    wrap: 0.15,
    bleed: 0,
    texture: undefined,
    ...options,
  };
}

export function darken(point: SurfacePoint, factor: number) {
  point.r *= factor;
  point.g *= factor;
  point.b *= factor;
}

/** Moves the colour of a point towards another one. */
export function tint(point: SurfacePoint, color: Triple, share: number) {
  if (share <= 0.004) return;
  point.r += (color[0] - point.r) * share;
  point.g += (color[1] - point.g) * share;
  point.b += (color[2] - point.b) * share;
}

/** From pale to dark. */
export const SKINS: readonly Triple[] = [
  '#eac8b0',
  '#e2b594',
  '#d9a37c',
  '#c08a62',
  '#a06b45',
  '#7d4f33',
  '#5e3a28',
  '#452a1f',
].map(readColor);

export const createSkin = (color: Triple, texture?: Material['texture']) =>
  createMaterial(color, { gloss: 0.09, polish: 18, wrap: 0.22, bleed: 0.16, sheen: 0.25, texture });

/** From black over brown, blond and red to grey and white. */
export const HAIRS: readonly Triple[] = [
  '#14100e',
  '#1d1512',
  '#2d1d14',
  '#4a2c18',
  '#7a4a26',
  '#b08350',
  '#d8bd8c',
  '#8a3416',
  '#9b9791',
  '#dedad2',
].map(readColor);

export const createHair = (color: Triple, curl: number) =>
  createMaterial(color, {
    gloss: 0.12 - curl * 0.09,
    polish: 9,
    wrap: 0.1,
    sheen: 0.6,
    texture(point) {
      const lock = ripple(point.u * 60 + Math.sin(point.v * 9) * curl * 3, point.v * (2 + curl * 30));
      const strand = ripple(point.u * 260, point.v * (5 + curl * 60));
      point.nx += lock * 0.3 + strand * 0.25;
      point.nz += strand * 0.2;
      point.ny += lock * curl * 0.6;
      darken(point, 1 + (lock * 0.3 + strand * 0.4) * (1 - curl * 0.6));
      point.gloss *= 1 + strand;
    },
  });

export const METAL = createMaterial(scale(mixTriples(readColor('#d9b25f'), [1, 1, 1], 0.1), 0.5), {
  gloss: 1.6,
  polish: 40,
  wrap: 0,
  sheen: 1.5,
});

export const PEARL = createMaterial('#efe6da', { gloss: 0.7, polish: 60, sheen: 0.5, wrap: 0.3 });
