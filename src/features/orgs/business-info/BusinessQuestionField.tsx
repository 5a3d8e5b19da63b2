import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckboxInput } from '@/ui/controls/CheckboxInput';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Textarea } from '@/ui/controls/Textarea';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { BusinessQuestion } from './businessQuestions';

export function BusinessQuestionField({ question }: { readonly question: BusinessQuestion }) {
  const { colors } = useTheme();
  if (question.kind === 'flag') {
    return (
      <View style={styles.flag}>
        <BusinessQuestionControl question={question} />
      </View>
    );
  }
  return (
    <Field label={t(question.label)}>
      <View style={styles.control}>
        {question.hint ? (
          <Text color={colors.muted} size={13}>
            {t(question.hint)}
          </Text>
        ) : null}
        <BusinessQuestionControl question={question} />
      </View>
    </Field>
  );
}

function BusinessQuestionControl({ question }: { readonly question: BusinessQuestion }) {
  const { name } = question;
  const placeholder = question.placeholder && t(question.placeholder);
  switch (question.kind) {
    case 'line':
      return (
        <Input
          autoCapitalize={question.isAddress ? 'none' : undefined}
          autoCorrect={!question.isAddress}
          name={name}
          placeholder={placeholder}
        />
      );
    case 'lines':
      return <Textarea minHeight={question.minHeight} name={name} placeholder={placeholder} />;
    case 'flag':
      return (
        <CustomInput name={name}>
          {({ defaultValue, onChange }) => (
            <CheckboxInput defaultValue={defaultValue === true} onChange={onChange}>
              {t(question.label)}
            </CheckboxInput>
          )}
        </CustomInput>
      );
    case 'choice': {
      const options = question.options.map((text) => ({ value: text, label: text }));
      return (
        <CustomInput name={name}>
          {({ defaultValue, onChange }) => (
            <RadioSelect
              defaultValue={defaultValue ?? question.preselected}
              onChange={onChange}
              options={options}
            />
          )}
        </CustomInput>
      );
    }
  }
}

const styles = StyleSheet.create({
  control: { gap: 10 },
  flag: { marginTop: -10, marginBottom: 24 }, // belongs to the answer above it
});
