import { range } from '@/core/lists';
import { getChanges } from '@/core/requests/getChanges';
import { readTypedNumber } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';

import {
  convertMeasurements,
  EMPTY_MEASUREMENTS,
  inchesToFeetAndInches,
  LENGTH_FIELDS,
  type Measurements,
  type UnitSystem,
} from './measurements';
import { renderShoeSize } from './renderMeasurements';

type TextOption = { readonly value: string; readonly label: string };

const GENDERS = ['female', 'male', 'nonbinary', 'unspecified'] as const;
const SKIN_TONES = [
  ['light', 'light'],
  ['medium-light', 'mediumLight'],
  ['medium', 'medium'],
  ['medium-dark', 'mediumDark'],
  ['dark', 'dark'],
] as const;
const EYE_COLORS = ['brown', 'hazel', 'blue', 'green', 'grey', 'amber', 'other'] as const;

export function getGenderOptions(): TextOption[] {
  return GENDERS.map((value) => ({ value, label: t(value) }));
}

/** Each with a raised hand of its tone. */
export function getSkinToneOptions(): TextOption[] {
  return SKIN_TONES.map(([value, key], index) => ({
    value,
    label: `${String.fromCodePoint(0x1f91a, 0x1f3fb + index)} ${t(key)}`,
  }));
}

export function getEyeColorOptions(): TextOption[] {
  return EYE_COLORS.map((value) => ({ value, label: t(value) }));
}

export const SKIN_TONE_OPTIONS = [{ value: '', label: t('unspecified') }, ...getSkinToneOptions()];
export const EYE_COLOR_OPTIONS = [{ value: '', label: t('unspecified') }, ...getEyeColorOptions()];

export function getShoeSizeOptions(unitSystem: UnitSystem): { value: number; label: string }[] {
  const sizes =
    unitSystem === 'us' ? range(25).map((step) => 4 + step / 2) : range(21).map((step) => 30 + step);
  return sizes.map((size) => ({ value: size, label: renderShoeSize(size, unitSystem) }));
}

type FormValue = string | number | null;

/** What a form holds: numbers in its own units, or texts as typed. `displayUnitSystem` is the scale of the shoe size. */
export type MeasurementFormValues = { readonly [field in keyof Measurements]?: FormValue } & {
  readonly heightFeet?: FormValue;
};

export function getDefaultMeasurementFormValues(
  measurements: Measurements | null | undefined,
  unitSystem: UnitSystem,
): MeasurementFormValues {
  const record = measurements ?? EMPTY_MEASUREMENTS;
  const displayUnitSystem = (record.shoeSize && record.displayUnitSystem) || unitSystem; // no shoes, no scale yet
  if (unitSystem === 'metric') {
    const converted = convertMeasurements(record, 'metric', { round: true });
    return { ...converted, displayUnitSystem, shoeSize: record.shoeSize };
  }
  if (!record.heightInches) return { ...record, displayUnitSystem };
  const { feet, inches } = inchesToFeetAndInches(record.heightInches);
  return { ...record, displayUnitSystem, heightFeet: feet, heightInches: inches };
}

const TEXT_FIELDS = [
  'skinTone',
  'hairColor',
  'hairLength',
  'eyeColor',
  'ethnicity',
  'tattoos',
  'piercings',
] as const;

/** The record to save, in inches and pounds again. The gender tells which shoe sizes are meant. */
export function parseMeasurementsForSaving(
  values: MeasurementFormValues,
  displayUnitSystem: UnitSystem,
  gender?: string | null,
): Measurements {
  const record: { -readonly [field in keyof Measurements]: Measurements[field] } = { ...EMPTY_MEASUREMENTS };
  for (const field of [...LENGTH_FIELDS, 'weightPounds'] as const) record[field] = parseNumber(values[field]);
  for (const field of TEXT_FIELDS) record[field] = values[field] ? String(values[field]) : null;

  record.heightInches = readHeight(values);

  const shoeSize = parseNumber(values.shoeSize);
  const isOtherScale = (values.displayUnitSystem ?? displayUnitSystem) !== displayUnitSystem;
  record.shoeSize =
    shoeSize && isOtherScale ? convertShoeSize(shoeSize, displayUnitSystem, gender) : shoeSize;

  const saved = displayUnitSystem === 'metric' ? convertMeasurements(record, 'us') : record;
  return { ...saved, displayUnitSystem };
}

interface EditedMeasurements {
  /** As the form was filled with them. */
  readonly measurements: Measurements | null | undefined;
  readonly values: MeasurementFormValues;
  readonly unitSystem: UnitSystem;
  readonly gender?: string | null;
}

/** What was entered since the form was filled. Everything else may be newer by now, and some of it only the service sets. */
export function getMeasurementChanges(edited: EditedMeasurements): Partial<Measurements> {
  const { measurements, values, unitSystem, gender } = edited;
  const entered = getChanges(getDefaultMeasurementFormValues(measurements, unitSystem), values);
  const fields: string[] = Object.keys(entered).map((name) =>
    name === 'heightFeet' ? 'heightInches' : name,
  );
  // A shoe size says nothing without its scale.
  if (measurements?.displayUnitSystem !== unitSystem) fields.push('displayUnitSystem', 'shoeSize');
  const record = parseMeasurementsForSaving(values, unitSystem, gender);
  return Object.fromEntries(Object.entries(record).filter(([field]) => fields.includes(field)));
}

/** Members write 5'10" as "5.10", too; more than 11 behind the point can only be a fraction. */
function readHeight({ heightFeet, heightInches }: MeasurementFormValues): number | null {
  const [, feet, inches] = /^\s*(\d+)[.,](0?\d|1[01])\s*$/.exec(String(heightFeet)) ?? [];
  if (feet && inches) return Number(feet) * 12 + Number(inches) || null;
  return (parseNumber(heightFeet) ?? 0) * 12 + (parseNumber(heightInches) ?? 0) || null;
}

/** Zero counts as nothing. */
function parseNumber(value: FormValue | undefined): number | null {
  return (typeof value === 'string' ? readTypedNumber(value) : value) || null;
}

/** Not rounded, so that a size comes back as it was. */
function convertShoeSize(size: number, unitSystem: UnitSystem, gender: string | null | undefined): number {
  const distance = gender === 'female' ? 31 : 33;
  return unitSystem === 'metric' ? size + distance : size - distance;
}
