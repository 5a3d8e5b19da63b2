import type { JobPostPreferences } from '@/domain/jobs/jobPostRules';
import { prefersMetric } from '@/domain/measurements/measurements';
import {
  convertHeightRange,
  formatHeightRangeLabel,
  formatHeightRangeValue,
  type HeightRange,
  parseHeightRange,
} from '@/features/discover/filters/heightRange';

type HeightWish = Pick<JobPostPreferences, 'preferHeightMinInches' | 'preferHeightMaxInches'>;

const getRange = ({ preferHeightMinInches, preferHeightMaxInches }: HeightWish): HeightRange => ({
  min: preferHeightMinInches,
  max: preferHeightMaxInches,
  unit: 'in',
});

/** In the units that the member reads; null when any height will do. */
export function getHeightWishLabel(wish: HeightWish): string | null {
  const range = getRange(wish);
  if (!range.min && !range.max) return null;
  return formatHeightRangeLabel(convertHeightRange(range, prefersMetric() ? 'cm' : 'in'));
}

/** As the slider takes it. */
export function getHeightWishValue(wish: HeightWish): string | null {
  return formatHeightRangeValue(getRange(wish));
}

/** Reads what the slider gives, in either unit. */
export function readHeightWish(value: string | null): HeightWish {
  const range = value ? parseHeightRange(value) : null;
  const inches = range && convertHeightRange(range, 'in');
  return { preferHeightMinInches: inches?.min || null, preferHeightMaxInches: inches?.max || null };
}
