import { EMPTY_MEASUREMENTS } from '@/domain/measurements/measurements';

import {
  getMeasurementEntries,
  getMeasurementsCompletedStats,
  renderBustWaistHips,
  renderEntry,
} from './measurementEntries';

const looks = ['shoeSize', 'skinTone', 'eyeColor'] as const;

test.each([
  { gender: 'female', excluded: looks, entries: ['heightInches', 'bustWaistHips'] },
  {
    gender: 'female',
    excluded: ['heightInches', 'chestInches', ...looks] as const,
    entries: ['bustWaistHips'],
  },
  {
    gender: 'male',
    excluded: ['heightInches', ...looks] as const,
    entries: ['neckInches', 'chestInches', 'waistInches', 'sleeveInches', 'inseamInches'],
  },
  {
    gender: 'unspecified',
    excluded: ['heightInches', ...looks] as const,
    entries: ['neckInches', 'chestInches', 'waistInches', 'hipsInches', 'sleeveInches', 'inseamInches'],
  },
])('$gender without $excluded enters $entries', ({ gender, excluded, entries }) => {
  expect(getMeasurementEntries(gender, excluded)).toEqual(entries);
});

test('what was entered under another gender, and others read, is there to be changed', () => {
  const measurements = { ...EMPTY_MEASUREMENTS, inseamInches: 31 };
  const entries = ['heightInches', 'bustWaistHips', 'inseamInches'];
  expect(getMeasurementEntries('female', looks, measurements)).toEqual(entries);
});

test('the figure shows what is missing of it', () => {
  const measurements = { ...EMPTY_MEASUREMENTS, chestInches: 34, hipsInches: 36 };
  expect(renderBustWaistHips(measurements, 'us')).toBe('34–XX–36"');
  expect(renderEntry('bustWaistHips', measurements, 'metric')).toBe('86–XX–91 cm');
  expect(renderEntry('bustWaistHips', EMPTY_MEASUREMENTS, 'us')).toBeNull();
});

test('what is filled in counts field by field', () => {
  const measurements = { ...EMPTY_MEASUREMENTS, heightInches: 70, chestInches: 34, weightPounds: 120 };
  expect(getMeasurementsCompletedStats(measurements, 'female', looks)).toEqual({
    completedMeasurementsCount: 2,
    areAllMeasurementsComplete: false,
  });
});
