import { CLOTHS } from '../../service/pictures/studio/cloths';
import { readColor, scale, type Triple } from '../../service/pictures/studio/maths';
import type { Mesh } from '../../service/pictures/studio/mesh';
import { type Palette, PALETTES } from '../../service/pictures/studio/palettes';
import { createPerson, type HairStyle, type Person } from '../../service/pictures/studio/person';
import { type Pose, POSES } from '../../service/pictures/studio/poses';
import type { Scene } from '../../service/pictures/studio/scene';
import type { Stage } from '../../service/pictures/studio/sets';
import { type Outfit, type OutfitName, WARDROBE } from '../../service/pictures/studio/wardrobe';
import type { Random } from '../../service/random';

export type Compose = (mesh: Mesh, r: Random) => Scene;

/** Cloth takes less light than a wall of the same colour. */
export const dye = (color: string): Triple => scale(readColor(color), 0.78);

/** The colours of a set: its wall, the warm and the cool light. */
export const paint = (wall: string, warm = '#ffd8a8', cool = '#5a80a8', accent = wall): Palette => ({
  ...PALETTES[0]!,
  wall: readColor(wall),
  accent: readColor(accent),
  warm: readColor(warm),
  cool: readColor(cool),
});

type Tone = 'pale' | 'tan' | 'dark';

export const cast = (
  r: Random,
  tone: Tone,
  kind: 'man' | 'woman',
  style: HairStyle,
  changes: Partial<Person> = {},
): Person => ({
  ...createPerson(r, { tone, masculine: kind === 'man' }),
  age: 0.15,
  beard: 0,
  makeup: kind === 'man' ? 0 : 0.8,
  style,
  ...changes,
});

export const pose = (changes: Partial<Pose>): Pose => ({ ...POSES.still, ...changes });

/** An outfit of one colour, or of two: above and below the waist. */
export function dress(
  name: OutfitName,
  cloth: keyof typeof CLOTHS,
  r: Random,
  [upper, lower = upper]: readonly string[],
): Outfit {
  const colors = { ...PALETTES[0]!, cloth: dye(upper!), second: dye(lower!) };
  const plain: Random = { ...r, pick: (list) => list[0]! }; // no patterns: they cost bytes, and flicker when small
  const outfit: Outfit = WARDROBE[name](colors, plain);
  if (name === 'suit' || name === 'coat') return outfit; // their lapels are part of the cloth
  return { ...outfit, cloth: CLOTHS[cloth](dye(upper!)), lower: CLOTHS[cloth](dye(lower!)) };
}

interface View {
  /** Height of a square frame in metres. */
  readonly lens: number;
  /** How far down the picture the head stands. */
  readonly at?: number;
  readonly across?: number;
  /** How far the camera stands above what it aims at. */
  readonly rise?: number;
  readonly distance?: number;
}

/** For tall pictures whose lower half gives way to a title. */
export function frameTall(mesh: Mesh, stage: Stage, head: Triple, view: View): Scene {
  const { lens, at = 0.3, across = 0, rise = 0, distance = 4.5 } = view;
  const target: Triple = [head[0] + across, head[1] - (0.5 - at) * 1.6 * lens, head[2]];
  return aim(mesh, stage, target, [target[0], target[1] + rise, target[2] + distance], lens);
}

export function aim(
  mesh: Mesh,
  stage: Stage,
  target: Triple,
  eye: Triple,
  lens: number,
  reach = Math.max(1, lens * 1.1),
): Scene {
  return { ...stage, mesh, camera: { target, eye, lens, tilt: 0 }, centre: target, reach };
}
