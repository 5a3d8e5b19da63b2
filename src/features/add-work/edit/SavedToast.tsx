import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { ActionFeedbackItem } from '@/ui/dialogs/ActionFeedbackItem';
import { Portal } from '@/ui/dialogs/Portal';
import { darkColors } from '@/ui/theme/palette';
import { LightTheme } from '@/ui/theme/themes';

const DURATION_MS = 3000;

/** Confirms a change for a moment. */
export function SavedToast({ onRemove }: { readonly onRemove: () => void }) {
  const { top } = useAppInsets();
  const { width } = useWindowDimensions();
  return (
    <Portal zIndex={2}>
      <LightTheme>
        <View style={[styles.place, { top: top + 10, right: width / 2 - 45 }]}>
          <ActionFeedbackItem
            bg={darkColors.accent}
            color={darkColors.fg}
            duration={DURATION_MS}
            id="savedFeedback"
            message={t('saved')}
            onRemove={onRemove}
          />
        </View>
      </LightTheme>
    </Portal>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', maxWidth: 200 } });
