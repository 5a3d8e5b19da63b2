import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PrimarySpecialtyChooser } from '@/features/profile/specialties/PrimarySpecialtyChooser';
import type { FormInputProps } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { useTheme } from '@/ui/theme/themes';

/** Looks like a text field; a press opens the choices. */
export function SpecialtyInput({
  defaultValue,
  error,
  onChange,
}: Pick<FormInputProps, 'defaultValue' | 'error' | 'onChange'>) {
  const { colors } = useTheme();
  const [value, setValue] = useState(() => (typeof defaultValue === 'string' ? defaultValue : ''));
  const [isChoosing, setIsChoosing] = useState(false);
  const sheetRef = useRef<ContentModalHandle>(null);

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
        <ContentModal
          footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
          header={
            <SheetTitle color={colors.semiMuted} size={14} weight={500}>
              {t('primarySpecialty')}
            </SheetTitle>
          }
          onClose={() => setIsChoosing(false)}
          ref={sheetRef}
          topSnapPoint="75%"
        >
          <View style={styles.choices}>
            <PrimarySpecialtyChooser
              defaultValue={value}
              error={error}
              onChange={(specialty) => {
                setValue(specialty);
                onChange(specialty);
              }}
            />
          </View>
        </ContentModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
  choices: { padding: 20 },
});
