import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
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
    <Pressable
      accessibilityLabel={t('suggestedConnections')}
      accessibilityRole="button"
      aria-expanded={isOpen}
      hitSlop={{ right: 14 }}
      onPress={onToggle}
      style={styles.toggle}
    >
      <View style={isOpen && styles.open}>
        <DropdownIcon color={colors.semiMuted} size={16} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toggle: { width: 30, height: 48, alignItems: 'center', justifyContent: 'center' },
  open: { transform: [{ rotate: '180deg' }] },
});
