import { random, type Random } from '../random';
import type { Look } from './look';
import { DRESSY, type Shot, SHOTS } from './shots';
import type { Size } from './size';

/** One picture that a photographer of the world took, before it is drawn. */
export interface Print {
  readonly number: number;
  readonly shot: Shot;
  /** Nobody is in a still life; two people may be in one frame. */
  readonly looks: readonly Look[];
  readonly width: number;
  readonly height: number;
}

const TONES = ['pale', 'tan', 'dark'] as const;

/** Width to height, the usual ones more often. */
const UPRIGHT = [4 / 5, 4 / 5, 4 / 5, 2 / 3, 2 / 3, 3 / 4, 3 / 4, 1, 9 / 16, 1 / 3];
const LYING = [3 / 2, 3 / 2, 4 / 3, 16 / 9, 2, 3];
const AREA = 2_900_000;

export const COVER_SIZE: Size = { width: 1540, height: 2000 };
export const DIGITAL_SIZE: Size = { width: 1200, height: 1600 };

/** Some eight hundred pictures serve thousands of works; nobody's portfolio shows one twice. */
export const PRINTS: readonly Print[] = Array.from({ length: SHOTS.length * 16 }, (_, number) => {
  const r = random('print', number);
  const shot = SHOTS[number % SHOTS.length] as Shot;
  const ratio = pickRatio(shot, r);
  const width = Math.round(Math.sqrt(AREA * ratio) / 20) * 20;
  return { number, shot, looks: cast(shot, r), width, height: Math.round(width / ratio) };
});

export function getPrint(number: number): Print {
  const print = PRINTS[number % PRINTS.length];
  if (!print) throw new RangeError(`There is no print ${number}`);
  return print;
}

function cast(shot: Shot, r: Random): Look[] {
  if (shot.still) return [];
  const first = { tone: r.pick(TONES), masculine: !DRESSY.includes(shot.outfit) && r.chance(0.62) };
  return shot.duo ? [first, { tone: r.pick(TONES), masculine: r.chance(0.5) }] : [first];
}

function pickRatio({ framing, still, duo, pose }: Shot, r: Random): number {
  const wide = ['far', 'eyes', 'lips'].includes(framing) || pose === 'floor';
  if (r.chance(wide ? 0.8 : duo || still ? 0.35 : 0.12)) return r.pick(LYING);
  return r.pick(UPRIGHT);
}
