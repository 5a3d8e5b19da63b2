import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import { MenuIcon } from '@/ui/icons/MenuIcon';
import { useTheme } from '@/ui/theme/themes';

import { AdminQuickMenuModal } from './AdminQuickMenuModal';

/** Opens the staff's quick menu from a screen's header. */
export function AdminQuickMenuModalButton() {
  const { colors } = useTheme();
  const [isOpen, toggle] = useToggleState(false);
  return (
    <>
      <Pressable
        accessibilityLabel={t('menu')}
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={10}
        onLongPress={toggle}
        onPress={toggle}
        style={[styles.button, { borderColor: colors.fg }]}
      >
        <MenuIcon color={colors.fg} size={14} />
      </Pressable>
      {isOpen ? <AdminQuickMenuModal onClose={toggle} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
});
