import { InvariantError } from '@/core/errors';
import { ucFirst } from '@/core/texts/strings';
import { t, type TextKey } from '@/core/texts/translations';

import {
  convertMeasurements,
  inchesToFeetAndInches,
  type Measurements,
  prefersMetric,
  type UnitSystem,
} from './measurements';

const INCH_MARK = '"';
const EN_DASH = '–';

function getUnitSuffix(unitSystem: UnitSystem): string {
  return unitSystem === 'us' ? INCH_MARK : ' cm';
}

/** Whole numbers; inches may be halves. */
export function renderMeasurementNumber(value: number, unitSystem: UnitSystem): string {
  const whole = Math.floor(value);
  const isHalf = unitSystem !== 'metric' && Math.abs(value - whole - 0.5) < 0.01;
  return isHalf ? `${whole}.5` : String(Math.round(value));
}

function renderHeight(value: number, unitSystem: UnitSystem): string {
  const shown = renderMeasurementNumber(value, unitSystem);
  if (unitSystem !== 'us') return `${shown}${getUnitSuffix(unitSystem)}`;
  // Split as it is shown: 71.7 inches are 6'0" and never 5'12".
  const { feet, inches } = inchesToFeetAndInches(Number(shown));
  return `${feet}'${inches}${INCH_MARK}`;
}

/** The text of one value that is in the given units already; null where there is nothing to show. */
export function renderMeasurementDisplayValue(
  field: keyof Measurements,
  value: string | number | null | undefined,
  unitSystem: UnitSystem,
): string | null {
  if (value == null || (typeof value === 'string' && value.trim() === '')) return null;

  if (field === 'shoeSize' || (field === 'heightInches' && unitSystem === 'us')) {
    if (typeof value !== 'number') throw new InvariantError(`Expected number for ${field}`);
    return field === 'shoeSize' ? renderShoeSize(value, unitSystem) : renderHeight(value, unitSystem);
  }
  return typeof value === 'number'
    ? `${renderMeasurementNumber(value, unitSystem)}${getUnitSuffix(unitSystem)}`
    : capitalizeWords(value);
}

export function renderShoeSize(size: number, unitSystem: UnitSystem): string {
  return `${size} ${unitSystem === 'us' ? 'US' : 'EU'}`;
}

/** "medium-light" is one word. */
function capitalizeWords(text: string): string {
  return text.replace(/\w\S*/g, (word) => ucFirst(word.toLowerCase()));
}

const LABELS: { readonly [field in keyof Measurements]?: TextKey } = {
  heightInches: 'height',
  chestInches: 'chest',
  waistInches: 'waist',
  hipsInches: 'hips',
  inseamInches: 'inseam',
  sleeveInches: 'sleeve',
  neckInches: 'neck',
  shoeSize: 'shoeSize',
  skinTone: 'skinTone',
  eyeColor: 'eyeColor',
  hairColor: 'hairColor',
  hairLength: 'hairLength',
  tattoos: 'tattoos',
  piercings: 'piercings',
  ethnicity: 'ethnicity',
};

export function getMeasurementFieldLabel(field: keyof Measurements, gender?: string | null): string {
  if (field === 'chestInches' && gender === 'female') return t('bust');
  const key = LABELS[field];
  return key ? t(key) : field;
}

/** "34–26–36", for women with all three; the numbers are in the given units already. */
export function renderFigure(
  { chestInches, waistInches, hipsInches }: Measurements,
  gender: string | null | undefined,
  unitSystem: UnitSystem,
): string | null {
  if (gender !== 'female' || !chestInches || !waistInches || !hipsInches) return null;
  const numbers = [chestInches, waistInches, hipsInches].map((value) =>
    renderMeasurementNumber(value, unitSystem),
  );
  return `${numbers.join(EN_DASH)}${getUnitSuffix(unitSystem)}`;
}

interface SummaryParams {
  readonly measurements: Measurements;
  readonly gender?: string | null;
  /** The reader's; it decides about the units. */
  readonly language?: string | null;
}

export function getSummaryMeasurements({ measurements, gender, language }: SummaryParams): {
  height: string | null;
  bustWaistHips: string | null;
} {
  const unitSystem = prefersMetric(language) ? 'metric' : 'us';
  const shown = unitSystem === 'metric' ? convertMeasurements(measurements, unitSystem) : measurements;
  return {
    height: shown.heightInches ? renderHeight(shown.heightInches, unitSystem) : null,
    bustWaistHips: renderFigure(shown, gender, unitSystem),
  };
}
