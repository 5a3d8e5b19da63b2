import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PrimarySpecialtySheet } from '@/features/people/specialties/PrimarySpecialtySheet';
import type { FormInputProps } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';

/** Looks like a text field; a press opens the choices. */
export function SpecialtyInput({
  defaultValue,
  error,
  onChange,
}: Pick<FormInputProps, 'defaultValue' | 'error' | 'onChange'>) {
  const [value, setValue] = useState(() => (typeof defaultValue === 'string' ? defaultValue : ''));
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <>
      <Pressable
        accessibilityLabel={`${t('specialty')}, ${value}`}
        accessibilityRole="button"
        onPress={() => setIsChoosing(true)}
      >
        <View aria-hidden style={styles.field}>
          <Input editable={false} error={error} tabIndex={-1} value={value} />
        </View>
      </Pressable>
      {isChoosing ? (
        <PrimarySpecialtySheet
          defaultValue={value}
          error={error}
          onChange={(specialty) => {
            setValue(specialty);
            onChange(specialty);
          }}
          onClose={() => setIsChoosing(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
});
