import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getJobTargetRadiusOptions } from '@/domain/jobs/jobOptions';
import { preload } from '@/domain/places/citySearch';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { useInputStyles } from '@/ui/controls/inputStyles';
import { Select } from '@/ui/controls/Select';
import { startStepBoxStyle } from '@/ui/controls/StartStepInput';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import { getNewAnswers } from '../steps/getNewAnswers';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepFields } from '../steps/useStepFields';
import { withJobPost } from '../steps/withJobPost';
import { getCountryOnlyLabel, getFirstPlace, getPlaceChanges } from './locationAnswers';

/** Asks where the job is. */
export const LocationStep = withJobPost(LocationStepContent);

function LocationStepContent({ jobPost, account, loading, onContinue }: StepPropsWithPost<'location'>) {
  const [place, changePlace, news] = useStepFields(getFirstPlace(jobPost, account.detail.city));
  const { city, radiusMiles, isCountryOnly } = place;
  useEffect(() => {
    preload().catch((error: unknown) => console.log('Error loading google maps', error));
  }, []);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!city}
          loading={loading}
          onPress={() => onContinue(getNewAnswers(jobPost, getPlaceChanges(place)))}
        />
      }
      isBusy={loading}
    >
      <View style={styles.content}>
        <StartStepHeading title={postJobWords.cityTitle} />
        <CityField name={city?.displayName ?? ''} />
        <Field label={postJobWords.candidatesWithin}>
          <Select
            className={startStepBoxStyle}
            defaultValue={radiusMiles}
            key={news.radiusMiles}
            onChange={(miles) => changePlace({ radiusMiles: Number(miles) })}
            options={getJobTargetRadiusOptions()}
          />
        </Field>
        <CheckboxWithLabel
          checked={isCountryOnly}
          onChange={(checked) => changePlace({ isCountryOnly: checked })}
        >
          {getCountryOnlyLabel(city?.country)}
        </CheckboxWithLabel>
      </View>
    </StartStepLayout>
  );
}

/** Looks like a choice; so far there is none. */
function CityField({ name }: { readonly name: string }) {
  const { colors } = useTheme();
  const { box } = useInputStyles();
  return (
    <Pressable
      accessibilityLabel={name}
      accessibilityRole="button"
      onPress={() =>
        void showAlertDialog({
          title: postJobWords.losAngelesOnly,
          message: postJobWords.losAngelesOnlyText,
        })
      }
      style={[box, startStepBoxStyle, styles.city]}
    >
      <CityPinIcon color={colors.muted} size={28} />
      <Text numberOfLines={1} size={16} style={styles.cityName}>
        {name}
      </Text>
      <ChevronDownIcon color={colors.muted} size={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingBottom: 10 }, // the last choice takes a finger there too
  city: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  cityName: { flex: 1 },
});
