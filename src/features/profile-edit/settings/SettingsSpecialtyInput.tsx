import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimarySpecialtyChooser } from '@/features/people/specialties/PrimarySpecialtyChooser';
import type { FormInputProps } from '@/ui/controls/Form';

export function SettingsSpecialtyInput({ defaultValue, error, inputRef, onChange }: FormInputProps) {
  return (
    <View style={styles.room}>
      <PrimarySpecialtyChooser
        defaultValue={defaultValue}
        error={error}
        inputRef={inputRef as Ref<View>}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({ room: { paddingBottom: 250 } }); // for the suggestions
