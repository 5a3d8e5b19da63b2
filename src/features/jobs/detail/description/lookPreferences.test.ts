import type { JobPostPreferences } from '../../jobPostRules';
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
  { wishes: {}, lines: [] },
  { wishes: { preferAgeMax: 25, preferGender: 'male' }, lines: ['Gender: male', 'Age: 25 or younger'] },
  { wishes: { preferHeightMinInches: 66, preferHeightMaxInches: 72 }, lines: ['Height: 5\'6" – 6\'0"'] },
  { wishes: { preferHeightMinInches: 0, preferHeightMaxInches: 72 }, lines: ['Height: 0\'0" – 6\'0"'] },
  { wishes: { preferHeightMaxInches: 72 }, lines: ['Height: 0 – 6\'0"'] },
  { wishes: { preferHeightMinInches: 66 }, lines: ['Height: 5\'6"+'] },
])('$wishes reads $lines', ({ wishes, lines }) => {
  expect(getLookPreferences({ ...NONE, ...wishes })).toEqual(lines);
});
