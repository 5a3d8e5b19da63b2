import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import {
  getJobExperienceLevelOptions,
  getJobRateTypeOptions,
  getJobTargetRadiusOptions,
  getJobTimelineOptions,
} from '@/domain/jobs/jobOptions';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getExcludedJobGenres, jobPostFields } from '@/domain/jobs/jobPostFields';
import { isScoutingJobType, type JobPostPreferences } from '@/domain/jobs/jobPostRules';
import { getCurrencyCodeOptions } from '@/domain/money/money';
import { CityAutocomplete } from '@/domain/places/CityAutocomplete';
import type { Profile } from '@/domain/profile/profile';
import { dismissKeyboard } from '@/platform/keyboard';
import { CheckboxInput } from '@/ui/controls/CheckboxInput';
import { Field } from '@/ui/controls/Field';
import { CustomInput, Form, type FormHandle } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Select } from '@/ui/controls/Select';
import { Textarea } from '@/ui/controls/Textarea';
import { useAskedFields } from '@/ui/controls/useAskedFields';
import { useIsTight } from '@/ui/theme/useTextScale';

import { EditableGenres } from '../description/EditableGenres';
import { getCountryOnlyLabel } from '../location/locationAnswers';
import { postJobFormWords as words } from '../postJobFormWords';
import { EditablePreferencesInput } from '../preferences/EditablePreferencesInput';
import { getUnsentField } from '../steps/getUnsentField';
import { getEditJobTypeOptions, getSoughtSpecialtyOptions } from './editPostOptions';
import { type EditPostValues, getEditPostValues } from './editPostValues';
import { EditSection } from './EditSection';

type BooleanOption = { readonly value: boolean; readonly label: string };
const YES_NO: readonly BooleanOption[] = [
  { value: true, label: words.yes },
  { value: false, label: words.no },
];
const PAID_UNPAID: readonly BooleanOption[] = [
  { value: true, label: words.paid },
  { value: false, label: words.unpaid },
];
const HOW_MANY = [
  { value: 'one', label: words.one },
  { value: 'many', label: words.many },
];

interface EditPostFormProps {
  readonly jobPost: JobPost;
  readonly poster: Profile;
  readonly posterCity: unknown;
  readonly formRef: Ref<FormHandle>;
  readonly onChange: (values: EditPostValues, isRestored?: boolean) => void;
  /** What it gives marks the form as not sent. */
  readonly onSubmit: (values: EditPostValues) => Promise<unknown>;
  readonly attachmentsField: ReactNode;
}

/** Every field that a post has, as its other fields stand. */
export function EditPostForm(props: EditPostFormProps) {
  const { jobPost, poster, posterCity, formRef, onChange, onSubmit } = props;
  const [startValues] = useState(() => getEditPostValues(jobPost, posterCity));
  // What other fields depend on; the rest only the form knows.
  const { isAsked, follow } = useAskedFields(jobPostFields, startValues);
  const [isScouting, setIsScouting] = useState(isScoutingJobType(startValues.jobType));
  const [hasRateType, setHasRateType] = useState(startValues.rateType !== null);
  const [isSensitive, setIsSensitive] = useState(startValues.sensitiveContentInvolved);
  const [country, setCountry] = useState(startValues.city?.country);

  return (
    <Form<EditPostValues>
      defaultValues={startValues}
      formRef={formRef}
      onChange={(values, isRestored) => {
        follow(values);
        setIsScouting(isScoutingJobType(values.jobType));
        setHasRateType(values.rateType !== null);
        setIsSensitive(values.sensitiveContentInvolved);
        setCountry(values.city?.country);
        onChange(values, isRestored);
      }}
      onSubmit={onSubmit}
      unsentAs={getUnsentField(jobPost.slug, 'form')}
    >
      <Field label={words.seeking}>
        <Select name="specialtyName" options={getSoughtSpecialtyOptions(jobPost.specialtyName)} />
      </Field>
      <Field label={words.jobType}>
        <Select name="jobType" options={getEditJobTypeOptions(jobPost, poster)} />
      </Field>
      {isAsked('maxAcceptedContracts') ? (
        <Field label={words.howMany}>
          <RadioSelect name="howMany" options={HOW_MANY} />
        </Field>
      ) : null}
      <Field label={words.experienceLevel}>
        <RadioSelect name="preferExperienceLevel" options={getJobExperienceLevelOptions()} />
      </Field>

      <EditSection title={words.location}>
        <CustomInput name="city">
          {(input) => (
            <CityAutocomplete
              defaultValue={input.defaultValue as EditPostValues['city']}
              id="target-city"
              onChange={(next) => input.onChange(next ?? null)}
            />
          )}
        </CustomInput>
      </EditSection>
      <Field label={words.radius}>
        <Select name="radiusMiles" options={getJobTargetRadiusOptions()} />
      </Field>
      <Field>
        <CustomInput name="isCountryOnly">
          {(input) => (
            <CheckboxInput defaultValue={input.defaultValue === true} onChange={input.onChange}>
              {getCountryOnlyLabel(country)}
            </CheckboxInput>
          )}
        </CustomInput>
      </Field>

      <EditSection title={isScouting ? words.scoutingCompensation : words.compensation}>
        <RadioSelect name="isPaid" options={isScouting ? YES_NO : PAID_UNPAID} />
      </EditSection>
      {isAsked('rateType') ? (
        <Field label={words.budget}>
          <RadioSelect name="rateType" options={getJobRateTypeOptions()} />
        </Field>
      ) : null}
      {isAsked('currencyMajorPart') && hasRateType ? <AmountField /> : null}
      {isAsked('feeDescription') ? (
        <EditSection title={words.scoutingFees}>
          <Textarea
            maxHeight={200}
            minHeight={150}
            name="feeDescription"
            placeholder={words.scoutingFeesPlaceholder}
          />
        </EditSection>
      ) : null}
      {isAsked('timeline') ? (
        <EditSection title={words.timeline}>
          <RadioSelect name="timeline" options={getJobTimelineOptions()} />
        </EditSection>
      ) : null}

      <EditSection title={words.sensitive}>
        <RadioSelect name="sensitiveContentInvolved" options={YES_NO} />
      </EditSection>
      {isAsked('preferGender') ? (
        <EditSection title={words.preferences}>
          <CustomInput name="looks">
            {(input) => (
              <EditablePreferencesInput
                defaultValue={input.defaultValue as JobPostPreferences}
                onChange={input.onChange}
              />
            )}
          </CustomInput>
        </EditSection>
      ) : null}
      <EditSection title={words.genres}>
        <CustomInput name="genres">
          {(input) => (
            <EditableGenres
              defaultValue={input.defaultValue as EditPostValues['genres']}
              excludeGenres={getExcludedJobGenres({ sensitiveContentInvolved: isSensitive })}
              forProfile={poster}
              onChange={input.onChange}
            />
          )}
        </CustomInput>
      </EditSection>
      <EditSection title={words.description}>
        <Textarea maxHeight={200} minHeight={150} name="description" placeholder={words.enterDescription} />
      </EditSection>
      {props.attachmentsField}
    </Form>
  );
}

function AmountField() {
  const isTight = useIsTight(); // a long sum has no room beside its currency
  return (
    <Field label={words.amount}>
      <View style={isTight ? styles.lines : styles.row}>
        <View style={isTight ? null : styles.currency}>
          <Select accessibilityLabel={t('currency')} name="currencyCode" options={getCurrencyCodeOptions()} />
        </View>
        <View style={isTight ? null : styles.amount}>
          <Input
            accessibilityLabel={words.amount}
            name="amount"
            onSubmitEditing={dismissKeyboard}
            placeholder="0.00"
            type="number"
          />
        </View>
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  currency: { width: 132 },
  amount: { flex: 1 },
});
