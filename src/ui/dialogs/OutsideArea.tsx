import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';

/** Whoever taps twice on what opens a sheet means neither to close it nor to choose what lies there. */
export const DOUBLE_TAP = 300;

/** The space around a sheet: a press there closes it. */
export function OutsideArea({ onPress }: { readonly onPress: () => void }) {
  const shownAtRef = useRef(Infinity);
  // A slow phone takes its time to draw a sheet, and hears of the second tap only then.
  useEffect(() => {
    shownAtRef.current = Date.now();
  }, []);
  return (
    <Pressable
      accessibilityLabel={t('closeSheet')}
      accessibilityRole="button"
      // The phone's screen reader is to begin with the sheet; it has the back button to close it.
      importantForAccessibility="no"
      onPress={() => {
        if (Date.now() - shownAtRef.current > DOUBLE_TAP) onPress();
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
