import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { DropdownIcon } from '@/ui/icons/DropdownIcon';
import { useTheme } from '@/ui/theme/themes';

interface SuggestionsToggleProps {
  readonly isOpen: boolean;
  readonly onToggle: () => void;
}

/** Opens and closes the list of people to follow next. */
export function SuggestionsToggle({ isOpen, onToggle }: SuggestionsToggleProps) {
  const { colors } = useTheme();
  return (
    <IconButton
      aria-expanded={isOpen}
      hitSlop={{ right: 14 }}
      label={t('suggestedConnections')}
      onPress={onToggle}
      style={styles.toggle}
    >
      <View style={isOpen && styles.open}>
        <DropdownIcon color={colors.semiMuted} size={16} />
      </View>
    </IconButton>
  );
}

const styles = StyleSheet.create({
  toggle: { width: 30, height: 48 },
  open: { transform: [{ rotate: '180deg' }] },
});
