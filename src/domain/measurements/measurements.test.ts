import {
  getDefaultMeasurementFormValues,
  getMeasurementChanges,
  type MeasurementFormValues,
  parseMeasurementsForSaving,
} from './measurementForm';
import {
  convertMeasurements,
  countMeasurements,
  EMPTY_MEASUREMENTS,
  type Measurements,
  prefersMetric,
  type UnitSystem,
} from './measurements';
import { getSummaryMeasurements, renderMeasurementDisplayValue } from './renderMeasurements';

const model: Measurements = {
  ...EMPTY_MEASUREMENTS,
  displayUnitSystem: 'us',
  heightInches: 70.5,
  chestInches: 34,
  waistInches: 26,
  hipsInches: 36,
  weightPounds: 120,
  shoeSize: 8.5,
  eyeColor: 'green',
};

test.each([
  ['heightInches', 70.5, 'us', '5\'10.5"'],
  ['heightInches', 71.65, 'us', '6\'0"'],
  ['heightInches', 179.07, 'metric', '179 cm'],
  ['waistInches', 10.5, 'us', '10.5"'],
  ['waistInches', 10.25, 'us', '10"'],
  ['waistInches', 10.75, 'us', '11"'],
  ['waistInches', 10.5, 'metric', '11 cm'],
  ['shoeSize', 8.5, 'us', '8.5 US'],
  ['skinTone', 'medium-light', 'us', 'Medium-light'],
  ['eyeColor', ' ', 'us', null],
] as const)('%s %s (%s) reads %s', (field, value, unitSystem, text) => {
  expect(renderMeasurementDisplayValue(field, value, unitSystem)).toBe(text);
});

test('the summary speaks the units of its reader', () => {
  expect(getSummaryMeasurements({ measurements: model, gender: 'female', language: 'en-US' })).toEqual({
    height: '5\'10.5"',
    bustWaistHips: '34–26–36"',
  });
  expect(getSummaryMeasurements({ measurements: model, gender: 'male', language: 'en-GB' })).toEqual({
    height: '179 cm',
    bustWaistHips: null,
  });
  expect(['en-us', 'fr-FR', ''].map(prefersMetric)).toEqual([false, true, true]);
});

test('heights split into feet from one foot up, and nothing is no measure', () => {
  const metric = { ...EMPTY_MEASUREMENTS, heightInches: 170, hipsInches: 0 };
  expect(convertMeasurements(metric, 'us', { includeFeet: true, round: true })).toEqual({
    ...metric,
    heightFeet: 5,
    heightInches: 7,
  });
});

test('the figure counts once, the weight never', () => {
  expect(countMeasurements(model)).toBe(4);
  expect(countMeasurements({ ...EMPTY_MEASUREMENTS, weightPounds: 120 })).toBe(0);
  const legacy = { ...EMPTY_MEASUREMENTS, tattoos: 'none', hairColor: 'red' };
  expect(countMeasurements(legacy)).toBe(0);
  expect(countMeasurements(legacy, null, { includeLegacyFields: true })).toBe(2);
  expect(countMeasurements(null)).toBe(0);
});

test.each([
  { name: 'feet alone', values: { heightFeet: '5', heightInches: '' }, heightInches: 60 },
  { name: 'inches alone', values: { heightFeet: '0', heightInches: '65' }, heightInches: 65 },
  { name: 'Arabic digits', values: { heightFeet: '٥', heightInches: '٧٫٥' }, heightInches: 67.5 },
  { name: 'no number', values: { heightInches: 'tall' }, heightInches: null },
  { name: 'inches behind the point', values: { heightFeet: '5.10', heightInches: 9 }, heightInches: 70 },
  { name: 'a zero before them', values: { heightFeet: '5,04' }, heightInches: 64 },
  { name: 'a fraction', values: { heightFeet: '5.75' }, heightInches: 69 },
])('a height typed with $name is saved as $heightInches inches', ({ values, heightInches }) => {
  expect(parseMeasurementsForSaving(values, 'us').heightInches).toBe(heightInches);
});

test('an untouched form in the own units saves what was there', () => {
  const values = getDefaultMeasurementFormValues(model, 'us');
  expect(values).toMatchObject({ heightFeet: 5, heightInches: 10.5 });
  expect(parseMeasurementsForSaving(values, 'us')).toEqual(model);
});

test.each<{ what: string; unitSystem: UnitSystem; values: MeasurementFormValues; gives: object }>([
  { what: 'nothing', unitSystem: 'us', values: {}, gives: {} },
  { what: 'a waist', unitSystem: 'us', values: { waistInches: '24' }, gives: { waistInches: 24 } },
  { what: 'more feet', unitSystem: 'us', values: { heightFeet: '6' }, gives: { heightInches: 82.5 } },
  { what: 'an emptied waist', unitSystem: 'us', values: { waistInches: null }, gives: { waistInches: null } },
  // The record has one scale for its shoe size, and takes over the last one.
  {
    what: 'a waist in centimetres',
    unitSystem: 'metric',
    values: { waistInches: '61' },
    gives: { waistInches: 61 / 2.54, displayUnitSystem: 'metric', shoeSize: 39.5 },
  },
])('who enters $what changes no other measure', ({ unitSystem, values, gives }) => {
  const filled = { ...getDefaultMeasurementFormValues(model, unitSystem), ...values };
  const edited = { measurements: model, values: filled, unitSystem, gender: 'female' };
  expect(getMeasurementChanges(edited)).toEqual(gives);
});

test('a shoe size keeps its meaning through a save in other units', () => {
  const metric = parseMeasurementsForSaving(
    getDefaultMeasurementFormValues(model, 'metric'),
    'metric',
    'female',
  );
  expect(metric).toMatchObject({ displayUnitSystem: 'metric', shoeSize: 39.5 });
  expect(metric.heightInches).toBeCloseTo(179 / 2.54);

  const back = parseMeasurementsForSaving(getDefaultMeasurementFormValues(metric, 'us'), 'us', 'female');
  expect(back).toMatchObject({ displayUnitSystem: 'us', shoeSize: 8.5 });
});

test.each([
  { unitSystem: 'metric', savedIn: 'us', shoeSize: '39' },
  { unitSystem: 'us', savedIn: 'metric', shoeSize: '8' },
] as const)('a first shoe size is on the scale of the units in use: $shoeSize', (given) => {
  const { unitSystem, savedIn, shoeSize } = given;
  const measurements = { ...EMPTY_MEASUREMENTS, displayUnitSystem: savedIn, heightInches: 69 };
  const values = { ...getDefaultMeasurementFormValues(measurements, unitSystem), shoeSize };
  expect(getMeasurementChanges({ measurements, values, unitSystem, gender: 'female' })).toEqual({
    displayUnitSystem: unitSystem,
    shoeSize: Number(shoeSize),
  });
});
