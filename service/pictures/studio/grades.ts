import { clamp, smooth, type Triple } from './maths';

interface Recipe {
  readonly saturation: number;
  readonly contrast: number;
  /** How far from black the shadows stay. */
  readonly lift: number;
  /** Tints of shadows and lights. */
  readonly dark: Triple;
  readonly light: Triple;
  readonly glow: number;
  readonly grain: number;
}

/** A film and how it is developed. */
export interface Grade extends Recipe {
  /** From linear light to 0…255, for red, green and blue. */
  readonly curves: readonly [Float32Array, Float32Array, Float32Array];
}

/** A curve has this many steps for each unit of light, over so many units. */
export const CURVE_STEPS = 2048;
const CURVE_RANGE = 4;
export const STEPS_PER_LIGHT = CURVE_STEPS / CURVE_RANGE;

const RECIPES = {
  clean: {
    saturation: 0.93,
    contrast: 1.05,
    lift: 0.01,
    dark: [1, 1, 1.02],
    light: [1.01, 1, 0.99],
    glow: 0.1,
    grain: 0.035,
  },
  film: {
    saturation: 0.86,
    contrast: 1,
    lift: 0.035,
    dark: [0.94, 1, 1.06],
    light: [1.04, 1, 0.93],
    glow: 0.16,
    grain: 0.055,
  },
  faded: {
    saturation: 0.68,
    contrast: 0.86,
    lift: 0.07,
    dark: [1.04, 0.99, 1.02],
    light: [1.02, 1, 0.95],
    glow: 0.2,
    grain: 0.05,
  },
  rich: {
    saturation: 0.98,
    contrast: 1.12,
    lift: 0,
    dark: [0.98, 0.98, 1.05],
    light: [1.03, 1, 0.95],
    glow: 0.13,
    grain: 0.04,
  },
  silver: {
    saturation: 0,
    contrast: 1.2,
    lift: 0.012,
    dark: [1, 1, 1],
    light: [1, 1, 1],
    glow: 0.14,
    grain: 0.075,
  },
  platinum: {
    saturation: 0.04,
    contrast: 0.95,
    lift: 0.045,
    dark: [1.03, 1, 0.96],
    light: [1.02, 1, 0.95],
    glow: 0.2,
    grain: 0.06,
  },
  cold: {
    saturation: 0.72,
    contrast: 1.08,
    lift: 0.02,
    dark: [0.9, 0.99, 1.1],
    light: [0.97, 1, 1.03],
    glow: 0.14,
    grain: 0.05,
  },
} as const satisfies Record<string, Recipe>;

export type GradeName = keyof typeof RECIPES;

const grades = new Map<GradeName, Grade>();

export function getGrade(name: GradeName): Grade {
  const known = grades.get(name);
  if (known) return known;
  const recipe = RECIPES[name];
  const grade = {
    ...recipe,
    curves: [createCurve(recipe, 0), createCurve(recipe, 1), createCurve(recipe, 2)],
  } as const;
  grades.set(name, grade);
  return grade;
}

function createCurve({ contrast, lift, dark, light }: Recipe, channel: 0 | 1 | 2): Float32Array {
  return Float32Array.from({ length: CURVE_STEPS + 1 }, (_, step) => {
    const exposure = (step / CURVE_STEPS) * CURVE_RANGE;
    const soft = (exposure * 1.32) / (1 + exposure * 0.9);
    let value = soft ** (1 / 2.2);
    value = clamp(0.48 + (value - 0.48) * contrast - 0.02 * (contrast - 1));
    value = value * 0.62 + 0.38 * smooth(0, 1, value);
    const tint = dark[channel] + (light[channel] - dark[channel]) * value;
    return 255 * (lift + (1 - lift) * value) * tint;
  });
}
