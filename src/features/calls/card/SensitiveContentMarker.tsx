import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { SensitiveContentQuickSettingsModal } from '@/features/safety/sensitive-content/SensitiveContentQuickSettingsModal';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { useTheme } from '@/ui/theme/themes';

/** Marks a cover with sensitive content, and leads to the member's choice about it. */
export function SensitiveContentMarker({ alwaysShowSensitive }: { readonly alwaysShowSensitive: boolean }) {
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  return (
    <>
      <Pressable
        accessibilityLabel={t('sensitiveContent')}
        accessibilityRole="button"
        hitSlop={12}
        onPress={open}
        style={styles.mark}
      >
        <SensitiveContentIcon
          color={alwaysShowSensitive ? colors.fgSemiTranslucent : colors.semiMuted}
          size={12}
        />
      </Pressable>
      {isOpen ? <SensitiveContentQuickSettingsModal onClose={close} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
