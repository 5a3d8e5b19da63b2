import { t } from '@/core/texts/translations';
import {
  centimetersToInches,
  inchesToCentimeters,
  inchesToFeetAndInches,
} from '@/domain/measurements/measurements';

export type LengthUnit = 'in' | 'cm';

/** Heights that a search takes in; a bound that is null is open. */
export interface HeightRange {
  readonly min: number | null;
  readonly max: number | null;
  readonly unit: LengthUnit;
}

/** Writes a range as routes carry it: "60-70in", "60in+" or "0-70in". */
export function formatHeightRangeValue({ min, max, unit }: HeightRange): string | null {
  if (max !== null) return `${min ?? 0}-${max}${unit}`;
  return min === null ? null : `${min}${unit}+`;
}

/** Reads a range from a route; null when it makes no sense. */
export function parseHeightRange(text: string): HeightRange | null {
  if (text.endsWith('+')) {
    const min = readBound(text);
    return min === null ? null : { min, max: null, unit: readUnit(text.slice(0, -1)) };
  }

  const [first = '', second = ''] = text.split('-');
  const min = first ? readBound(first) : null;
  const max = second ? readBound(second.slice(0, -2)) : null;
  const isBroken = (first && min === null) || (second && max === null);
  return isBroken ? null : { min, max, unit: readUnit(text) };
}

export function convertHeightRange(range: HeightRange, unit: LengthUnit): HeightRange {
  if (range.unit === unit) return range;
  const convert = unit === 'in' ? centimetersToInches : inchesToCentimeters;
  const convertBound = (bound: number | null) => (bound === null ? null : Math.round(convert(bound)));
  return { min: convertBound(range.min), max: convertBound(range.max), unit };
}

/** "175cm" or 5'10". */
export function renderLengthLabel(length: number, unit: LengthUnit): string {
  if (unit === 'cm') return `${length}cm`;
  const { feet, inches } = inchesToFeetAndInches(length);
  return `${feet}'${inches}"`;
}

export function formatHeightRangeLabel({ min, max, unit }: HeightRange): string {
  if (max !== null)
    return `${min === null ? 0 : renderLengthLabel(min, unit)} – ${renderLengthLabel(max, unit)}`;
  return min === null ? t('anyHeight') : `${renderLengthLabel(min, unit)}+`;
}

/** Nobody's height has five digits, and a slider can't be drawn up to "1e400". */
function readBound(text: string): number | null {
  const digits = /^\d+/.exec(text)?.[0];
  return digits && digits.length <= 4 ? Number(digits) : null;
}

const readUnit = (text: string): LengthUnit => (text.endsWith('cm') ? 'cm' : 'in');
