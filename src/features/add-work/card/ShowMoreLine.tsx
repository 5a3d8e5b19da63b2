import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { useSubjectLabels } from '@/ui/controls/subject';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ShowMoreLineProps {
  readonly isOpen: boolean;
  readonly onToggle: () => void;
}

/** Opens and closes the rest of a card. */
export function ShowMoreLine({ isOpen, onToggle }: ShowMoreLineProps) {
  const { colors } = useTheme();
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;
  const labelOf = useSubjectLabels();
  const label = t(isOpen ? 'less' : 'more');
  return (
    <Pressable
      accessibilityLabel={labelOf(label)}
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Text color={colors.semiMuted} size={14} weight={500}>
        {label}
      </Text>
      <Chevron color={colors.semiMuted} size={12} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
});
