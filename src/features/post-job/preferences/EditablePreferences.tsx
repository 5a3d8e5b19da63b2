import { StyleSheet, View } from 'react-native';

import { readTypedNumber } from '@/core/texts/strings';
import { getHairColorOptions, type JobOption } from '@/domain/jobs/jobOptions';
import { formatJobAgeRange, type JobPostPreferences } from '@/domain/jobs/jobPostRules';
import type { Gender } from '@/domain/profile/profile';
import {
  getEyeColorOptions,
  getGenderOptions,
  getSkinToneOptions,
} from '@/features/discover/filters/filterOptions';
import { HeightRangeSliderInput } from '@/features/discover/filters/HeightRangeSliderInput';
import { dismissKeyboard } from '@/platform/keyboard';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Textarea } from '@/ui/controls/Textarea';

import { postJobFormWords as words } from '../postJobFormWords';
import type { FieldNews } from '../steps/useStepFields';
import { getHeightWishLabel, getHeightWishValue, readHeightWish } from './heightWish';
import { PreferencesListItem, PreferencesListWrapper } from './PreferencesList';

interface EditablePreferencesProps {
  readonly values: JobPostPreferences;
  readonly excludeGender?: boolean;
  readonly news?: FieldNews<JobPostPreferences>;
  /** Told what changed. */
  readonly onChange: (changes: Partial<JobPostPreferences>) => void;
}

/** How somebody should look, a row for each wish. */
export function EditablePreferences(props: EditablePreferencesProps) {
  const { values, excludeGender = false, news = {}, onChange } = props;
  const { preferAgeMin, preferAgeMax, preferOtherQualifications } = values;
  return (
    <PreferencesListWrapper>
      {excludeGender ? null : (
        <OptionRow
          onChange={(value) => onChange({ preferGender: value as Gender | null })}
          options={getGenderOptions()}
          title={words.gender}
          value={values.preferGender}
        />
      )}
      <PreferencesListItem displayValue={getHeightWishLabel(values)} title={words.height}>
        <HeightRangeSliderInput
          defaultValue={getHeightWishValue(values)}
          key={`${news.preferHeightMinInches}-${news.preferHeightMaxInches}`}
          onChange={(value) => onChange(readHeightWish(value))}
        />
      </PreferencesListItem>
      <PreferencesListItem displayValue={formatJobAgeRange(preferAgeMin, preferAgeMax)} title={words.age}>
        <View style={styles.ages}>
          <AgeInput
            age={preferAgeMin}
            key={`min-${news.preferAgeMin}`}
            label={words.minAge}
            onChange={(age) => onChange({ preferAgeMin: age })}
          />
          <AgeInput
            age={preferAgeMax}
            key={`max-${news.preferAgeMax}`}
            label={words.maxAge}
            onChange={(age) => onChange({ preferAgeMax: age })}
          />
        </View>
      </PreferencesListItem>
      <OptionRow
        onChange={(preferSkinTone) => onChange({ preferSkinTone })}
        options={getSkinToneOptions()}
        title={words.skinTone}
        value={values.preferSkinTone}
      />
      <OptionRow
        onChange={(preferEyeColor) => onChange({ preferEyeColor })}
        options={getEyeColorOptions()}
        title={words.eyeColor}
        value={values.preferEyeColor}
      />
      <OptionRow
        onChange={(preferHairColor) => onChange({ preferHairColor })}
        options={getHairColorOptions()}
        title={words.hairColor}
        value={values.preferHairColor}
      />
      <PreferencesListItem displayValue={preferOtherQualifications} title={words.otherLooks}>
        <Textarea
          accessibilityLabel={words.otherLooks}
          defaultValue={preferOtherQualifications}
          key={news.preferOtherQualifications}
          maxHeight={250}
          minHeight={100}
          onChange={(text) => onChange({ preferOtherQualifications: text || null })}
          placeholder={words.otherLooksPlaceholder}
        />
      </PreferencesListItem>
    </PreferencesListWrapper>
  );
}

interface OptionRowProps {
  readonly title: string;
  readonly value: string | null;
  readonly options: readonly JobOption<string | null>[];
  readonly onChange: (value: string | null) => void;
}

function OptionRow({ title, value, options, onChange }: OptionRowProps) {
  const chosen = value === null ? null : options.find((option) => option.value === value);
  return (
    <PreferencesListItem displayValue={chosen?.label ?? null} title={title}>
      <RadioSelect onChange={onChange} options={options} value={value} />
    </PreferencesListItem>
  );
}

interface AgeInputProps {
  readonly label: string;
  readonly age: number | null;
  readonly onChange: (age: number | null) => void;
}

function AgeInput({ label, age, onChange }: AgeInputProps) {
  return (
    <View style={styles.age}>
      <Input
        accessibilityLabel={label}
        defaultValue={age}
        onChange={(text) => onChange(Math.trunc(readTypedNumber(text)) || null)}
        onSubmitEditing={dismissKeyboard}
        placeholder={label}
        type="number"
      />
    </View>
  );
}

const styles = StyleSheet.create({ ages: { flexDirection: 'row', gap: 10 }, age: { flex: 1 } });
