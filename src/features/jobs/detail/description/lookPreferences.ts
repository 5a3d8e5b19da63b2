import { formatJobAgeRange, isLookWish, type JobPostPreferences } from '@/domain/jobs/jobPostRules';
import { inchesToFeetAndInches } from '@/domain/measurements/measurements';

/** How somebody should look, one line for each wish. */
export function getLookPreferences(post: JobPostPreferences): string[] {
  const wishes: readonly (readonly [label: string, value: string | null])[] = [
    ['Gender', post.preferGender],
    ['Age', formatJobAgeRange(post.preferAgeMin, post.preferAgeMax)],
    ['Height', formatHeightRange(post.preferHeightMinInches, post.preferHeightMaxInches)],
    ['Skin tone', post.preferSkinTone],
    ['Hair color', post.preferHairColor],
    ['Eye color', post.preferEyeColor],
    ['Other', post.preferOtherQualifications],
  ];
  return wishes.flatMap(([label, value]) => (isLookWish(value) ? [`${label}: ${value}`] : []));
}

function formatHeightRange(min: number | null, max: number | null): string | null {
  if (max) return `${min === null ? '0' : formatHeight(min)} – ${formatHeight(max)}`;
  return min ? `${formatHeight(min)}+` : null;
}

function formatHeight(value: number): string {
  const { feet, inches } = inchesToFeetAndInches(value);
  return `${feet}'${inches}"`;
}
