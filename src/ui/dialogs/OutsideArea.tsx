import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/translations';

/** The space around a sheet: a press there closes it. */
export function OutsideArea({ onPress }: { readonly onPress: () => void }) {
  return (
    <Pressable
      accessibilityLabel={t('closeSheet')}
      accessibilityRole="button"
      // The phone's screen reader is to begin with the sheet; it has the back button to close it.
      importantForAccessibility="no"
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}
