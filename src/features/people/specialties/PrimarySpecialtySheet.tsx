import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { useTheme } from '@/ui/theme/themes';

import { PrimarySpecialtyChooser } from './PrimarySpecialtyChooser';

interface PrimarySpecialtySheetProps extends ComponentProps<typeof PrimarySpecialtyChooser> {
  readonly onClose: () => void;
}

/** The choices, for fields that only show what is chosen. */
export function PrimarySpecialtySheet({ onClose, ...chooserProps }: PrimarySpecialtySheetProps) {
  const { colors } = useTheme();
  const sheetRef = useRef<ContentModalHandle>(null);
  return (
    <ContentModal
      footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
      header={
        <SheetTitle color={colors.semiMuted} size={14} weight={500}>
          {t('primarySpecialty')}
        </SheetTitle>
      }
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="75%"
    >
      <View style={styles.choices}>
        <PrimarySpecialtyChooser {...chooserProps} />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({ choices: { paddingHorizontal: 15 } });
