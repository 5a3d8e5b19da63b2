import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { SensitiveContentQuickSettingsModal } from '@/features/safety/sensitive-content/SensitiveContentQuickSettingsModal';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { useTheme } from '@/ui/theme/themes';

/** Marks a cover with sensitive content, and leads to the member's choice about it. */
export function SensitiveContentMarker({ alwaysShowSensitive }: { readonly alwaysShowSensitive: boolean }) {
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  return (
    <>
      <IconButton
        bg="rgba(0, 0, 0, 0.5)"
        box={20}
        color={alwaysShowSensitive ? colors.fgSemiTranslucent : colors.semiMuted}
        icon={SensitiveContentIcon}
        label={t('sensitiveContent')}
        onPress={open}
        size={12}
        style={styles.mark}
      />
      {isOpen ? <SensitiveContentQuickSettingsModal onClose={close} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ mark: { position: 'absolute', top: 8, left: 8 } });
