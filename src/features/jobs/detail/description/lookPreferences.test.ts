import { type JobPostPreferences, jobPostHasPhysicalReferences } from '@/domain/jobs/jobPostRules';

import { getLookPreferences } from './lookPreferences';

const NONE: JobPostPreferences = {
  preferGender: null,
  preferHeightMinInches: null,
  preferHeightMaxInches: null,
  preferSkinTone: null,
  preferHairColor: null,
  preferEyeColor: null,
  preferAgeMin: null,
  preferAgeMax: null,
  preferOtherQualifications: null,
};

test.each<{ wishes: Partial<JobPostPreferences>; lines: string[] }>([
  { wishes: { preferGender: 'unspecified' }, lines: [] },
  { wishes: { preferAgeMax: 25, preferGender: 'male' }, lines: ['Gender: male', 'Age: 25 or younger'] },
  { wishes: { preferHeightMinInches: 66, preferHeightMaxInches: 72 }, lines: ['Height: 5\'6" – 6\'0"'] },
  { wishes: { preferHeightMinInches: 0, preferHeightMaxInches: 72 }, lines: ['Height: 0\'0" – 6\'0"'] },
  { wishes: { preferHeightMaxInches: 72 }, lines: ['Height: 0 – 6\'0"'] },
  { wishes: { preferHeightMinInches: 66 }, lines: ['Height: 5\'6"+'] },
])('$wishes reads $lines', ({ wishes, lines }) => {
  const post = { ...NONE, ...wishes };
  expect(getLookPreferences(post)).toEqual(lines);
  expect(jobPostHasPhysicalReferences(post)).toBe(lines.length > 0);
});
