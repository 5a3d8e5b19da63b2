import { StyleSheet, View } from 'react-native';

import { toTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { TimeframeInput } from '../timeframe/TimeframeInput';

interface FeatureTypePriorityFieldProps {
  readonly title: string;
  /** In hours. */
  readonly defaultValue: number | undefined;
  readonly error: boolean;
  readonly onChange: (hours: number) => void;
}

/** Within which time a priority feature is delivered. */
export function FeatureTypePriorityField(props: FeatureTypePriorityFieldProps) {
  const { title, defaultValue, error, onChange } = props;
  const { colors } = useTheme();
  return (
    <SlideIn style={styles.place}>
      <View style={[styles.panel, { borderColor: colors.darkDivider }]}>
        <View style={styles.field}>
          <Field label={t('timeframeOf', { feature: toTitleCase(title) })}>
            <CustomInput name={title}>
              {({ name, inputRef }) => (
                <TimeframeInput
                  defaultValue={defaultValue}
                  error={error}
                  inputRef={inputRef}
                  name={name}
                  onChange={onChange}
                />
              )}
            </CustomInput>
          </Field>
        </View>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 15 },
  panel: { paddingTop: 15, paddingHorizontal: 15, borderWidth: 1, borderRadius: 10 },
  field: { marginBottom: -9 }, // as much room below it as above
});
