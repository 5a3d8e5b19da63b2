import type { Random } from '../../random';
import { CLOTHS } from './cloths';
import { createMaterial, type Material, METAL, PEARL } from './materials';
import { mix, readColor, smooth, type Triple } from './maths';
import type { Palette } from './palettes';

export interface Hat {
  readonly kind: 'wide' | 'disc' | 'beret';
  readonly color: Triple;
  readonly band: Triple;
}

export interface Outfit {
  /** How the top sits; close to the body unless it is said. */
  readonly top?: 'loose' | 'coat';
  readonly sleeve: 'none' | 'long' | 'wide';
  readonly skirt?: 'gown' | 'pleats' | 'coat';
  /** Of a skirt: 0.5 ends at the knee, 1 at the floor. */
  readonly length?: number;
  readonly flare?: number;
  readonly sway?: number;
  readonly legs: 'bare' | 'trousers' | 'wide';
  readonly cloth: Material;
  /** Where they differ from the cloth. */
  readonly torso?: Material;
  readonly lower?: Material;
  readonly trousers?: Material;
  readonly shirt?: Material;
  /** An open neck has no collar. */
  readonly neckline?: boolean;
  readonly collar?: 'roll' | 'stand' | 'plain';
  readonly flat?: boolean;
  readonly belt?: Material;
  readonly cape?: number;
  readonly gloves?: Material;
  readonly earrings?: Material;
  readonly hat?: Hat;
}

const WHITE = readColor('#bbb8b2');
const BLACK = readColor('#141315');

/** A jacket front: lapels and the shirt between them, `deep` down the chest. */
function addLapels(cloth: Material, shirt: Triple, deep = 0.62): Material {
  return {
    ...cloth,
    texture(point) {
      const off = Math.abs(point.u - 0.25);
      const open = (deep - point.v) * 0.17;
      const share = smooth(open + 0.005, open - 0.005, off);
      cloth.texture?.(point);
      point.r = mix(point.r, shirt[0], share);
      point.g = mix(point.g, shirt[1], share);
      point.b = mix(point.b, shirt[2], share);
      point.gloss *= 1 - share;

      const onEdge = off > open && off < open + 0.006;
      const onLapel = Math.abs(off - open - 0.045 + Math.abs(point.v - 0.3) * 0.08) < 0.003;
      const onSeam = point.v > deep && off < 0.003;
      const shade = onEdge || onLapel || onSeam ? 0.62 : 1;
      point.r *= shade;
      point.g *= shade;
      point.b *= shade;
    },
  };
}

/** Cuts an outfit from a palette. The order of its decisions is part of every picture. */
export const WARDROBE = {
  gown: (palette, r) => ({
    sleeve: 'none',
    skirt: 'gown',
    flare: r.between(0.1, 0.24),
    sway: r.between(-0.12, 0.12),
    legs: 'bare',
    neckline: true,
    cloth: CLOTHS[r.pick(['satin', 'velvet', 'cotton'] as const)](palette.cloth),
    earrings: METAL,
  }),
  ball: (palette, r) => ({
    sleeve: r.pick(['none', 'wide'] as const),
    skirt: 'gown',
    flare: r.between(0.36, 0.5),
    legs: 'bare',
    neckline: true,
    cloth: CLOTHS.cotton(palette.cloth),
    belt: createMaterial(BLACK, { gloss: 0.3 }),
    earrings: PEARL,
  }),
  column: (palette, r) => ({
    sleeve: 'long',
    skirt: 'gown',
    flare: 0.03,
    legs: 'bare',
    collar: r.chance(0.5) ? 'roll' : undefined,
    cloth: CLOTHS[r.pick(['sequin', 'velvet', 'sequin', 'satin'] as const)](palette.cloth),
    earrings: METAL,
  }),
  pleats: (palette, r) => ({
    sleeve: r.pick(['wide', 'long'] as const),
    skirt: 'pleats',
    length: r.between(0.72, 0.9),
    flare: r.between(0.08, 0.18),
    legs: 'bare',
    collar: r.chance(0.5) ? 'roll' : undefined,
    cloth: CLOTHS.cotton(palette.second),
    lower: CLOTHS.cotton(palette.cloth),
  }),
  coat: (palette, r) => {
    const cloth = CLOTHS[r.pick(['wool', 'check', 'leather', 'wool'] as const)](palette.cloth);
    const high = r.chance(0.5);
    return {
      top: 'coat',
      sleeve: 'long',
      skirt: 'coat',
      length: r.between(0.6, 0.82),
      flare: r.between(0.02, 0.08),
      legs: 'trousers',
      cloth,
      torso: addLapels(cloth, BLACK, 0.5),
      collar: high ? 'stand' : 'plain',
      shirt: high ? cloth : createMaterial(BLACK),
      lower: cloth,
      trousers: CLOTHS.wool(BLACK),
      flat: r.chance(0.5),
      belt: r.chance(0.5) ? cloth : undefined,
    };
  },
  suit: (palette, r) => {
    const kind = r.pick(['wool', 'stripe', 'check', 'wool'] as const);
    const cloth = CLOTHS[kind](r.chance(0.5) ? palette.cloth : palette.second);
    const shirt = r.pick([WHITE, BLACK]);
    return {
      top: 'loose',
      sleeve: 'long',
      legs: r.pick(['trousers', 'wide'] as const),
      cloth,
      lower: r.chance(0.4) ? CLOTHS.wool(palette.second) : cloth,
      torso: addLapels(cloth, shirt),
      shirt: createMaterial(shirt),
      flat: r.chance(0.6),
    };
  },
  knit: (palette, r) => ({
    top: 'loose',
    sleeve: 'long',
    legs: r.pick(['trousers', 'wide'] as const),
    collar: 'roll',
    cloth: CLOTHS.wool(palette.cloth),
    lower: CLOTHS.wool(palette.second),
    flat: true,
  }),
  shirt: (palette, r) => ({
    top: 'loose',
    sleeve: 'long',
    legs: 'wide',
    collar: 'plain',
    cloth: CLOTHS.cotton(r.pick([WHITE, palette.cloth])),
    lower: CLOTHS.cotton(r.pick([palette.cloth, palette.second, BLACK])),
    flat: r.chance(0.5),
  }),
  cape: (palette, r) => ({
    sleeve: 'long',
    legs: 'wide',
    cape: r.between(0.5, 1.25),
    cloth: CLOTHS.wool(palette.cloth),
    lower: CLOTHS.wool(palette.second),
    collar: 'stand',
    gloves: createMaterial(BLACK, { gloss: 0.3 }),
  }),
} satisfies Record<string, (palette: Palette, r: Random) => Outfit>;

export type OutfitName = keyof typeof WARDROBE;

export const createHat = (kind: Hat['kind'], palette: Palette, r: Random): Hat => ({
  kind,
  color: r.pick([palette.cloth, palette.second, BLACK]),
  band: BLACK,
});
