import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';

import { useIsNew } from './useIsNew';

/** The space around a sheet: a press there closes it. */
export function OutsideArea({ onPress }: { readonly onPress: () => void }) {
  const isNew = useIsNew();
  return (
    <Pressable
      accessibilityLabel={t('closeSheet')}
      accessibilityRole="button"
      // The phone's screen reader is to begin with the sheet; it has the back button to close it.
      importantForAccessibility="no"
      onPress={() => {
        if (!isNew) onPress();
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
