import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { CustomInput, type FormInputProps } from '@/ui/controls/Form';
import { SlideIn } from '@/ui/theme/SlideIn';

import { RangeInput } from './RangeInput';

/** How many pages somebody gets, if the publication can tell. */
export function PageCountField() {
  return (
    <View style={styles.block}>
      <CustomInput name="estimatedPageCount">{(field) => <PageCount field={field} />}</CustomInput>
    </View>
  );
}

function PageCount({ field }: { readonly field: FormInputProps }) {
  const [isGiven, setIsGiven] = useState(Boolean(field.defaultValue));
  return (
    <>
      <CheckboxWithLabel
        checked={isGiven}
        onChange={(checked) => {
          setIsGiven(checked);
          if (!checked) field.onChange(null);
        }}
        size={20}
        textSize={15}
      >
        {t('estimatedPageCount')}
      </CheckboxWithLabel>
      {isGiven ? (
        <SlideIn style={styles.range}>
          <RangeInput
            {...field}
            accessibilityLabel={t('estimatedPageCount')}
            placeholder={t('pageCountRange')}
          />
        </SlideIn>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: 24 },
  range: { maxWidth: 160, marginTop: 12 },
});
